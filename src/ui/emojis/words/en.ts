// Written by scripts/write-emojis.ts.

/** Below the name of each category its emoji: code points, name, further words. */
export const lines = `smileys & emotion
1F600|grinning face|cheerful|cheery|happy|laugh|nice|smile|smiling|teeth
1F603|grinning face with big eyes|awesome|happy|mouth|open|smile|smiling|teeth|yay
1F604|grinning face with smiling eyes|happy|laugh|lol|mouth|open|smile
1F601|beaming face with smiling eyes|grinning|happy|nice|smile|teeth
1F606|grinning squinting face|closed|eyes|hahaha|happy|laugh|lol|mouth|open|rofl|smile|smiling
1F605|grinning face with sweat|cold|dejected|excited|mouth|nervous|open|smile|smiling|stressed
1F923|rolling on the floor laughing|crying|face|funny|haha|happy|hehe|hilarious|joy|lol|roflmao|tear
1F602|face with tears of joy|crying|feels|funny|haha|happy|hehe|hilarious|laugh|lol|roflmao
1F642|slightly smiling face|happy|smile
1F643|upside-down face|hehe|smile
1FAE0|melting face|disappear|dissolve|embarrassed|haha|heat|hot|liquid|lol|sarcasm|sarcastic
1F609|winking face|flirt|heartbreaker|sexy|slide|tease|winks
1F60A|smiling face with smiling eyes|blush|glad|satisfied|smile
1F607|smiling face with halo|angelic|angels|blessed|fairytale|fantasy|happy|innocent|peaceful|smile|spirit
1F970|smiling face with hearts|3|adore|crush|ily|love|romance|smile|you
1F60D|smiling face with heart-eyes|143|bae|feels|hearts|ily|kisses|love|romance|romantic|smile|xoxo
1F929|star-struck|excited|eyes|face|grinning|smile|starry-eyed|wow
1F618|face blowing a kiss|adorbs|bae|flirt|heart|ily|lover|miss|muah|romantic|smooch|xoxo|you
1F617|kissing face|143|date|dating|flirt|ily|love|smooches|xoxo|you
263A-FE0F|smiling face|happy|outlined|relaxed|smile
1F61A|kissing face with closed eyes|143|bae|blush|date|dating|flirt|ily|kisses|smooches|xoxo
1F619|kissing face with smiling eyes|143|closed|date|dating|flirt|ily|kisses|love|night|smile
1F972|smiling face with tear|glad|grateful|happy|joy|pain|proud|relieved|smiley|touched
1F60B|face savoring food|delicious|eat|full|hungry|smile|smiling|tasty|yummy
1F61B|face with tongue|awesome|cool|nice|party|stuck-out|sweet
1F61C|winking face with tongue|crazy|epic|eye|funny|joke|loopy|nutty|party|stuck-out|wacky|weirdo|yolo
1F92A|zany face|crazy|eyes|goofy|large|small
1F61D|squinting face with tongue|closed|eyes|gross|horrible|omg|stuck-out|taste|whatever|yolo
1F911|money-mouth face|paid
1F917|smiling face with open hands|hugging
1F92D|face with hand over mouth|giggle|giggling|realization|secret|shock|sudden|surprise|whoops
1FAE2|face with open eyes and hand over mouth|amazement|awe|disbelief|embarrass|gasp|omg|quiet|scared|shock|surprise
1FAE3|face with peeking eye|captivated|embarrass|hide|hiding|peep|scared|shy|stare
1F92B|shushing face|quiet|shh
1F914|thinking face|chin|consider|hmm|pondering|wondering
1FAE1|saluting face|good|luck|ma’am|ok|respect|salute|sir|troops|yes
1F910|zipper-mouth face|keep|quiet|secret|shut
1F928|face with raised eyebrow|disapproval|disbelief|distrust|emoji|hmm|mild|skeptical|skepticism|surprise|what
1F610|neutral face|awkward|blank|deadpan|expressionless|fine|jealous|meh|oh|shade|straight|unamused|unhappy|unimpressed|whatever
1F611|expressionless face|awkward|dead|fine|inexpressive|jealous|meh|not|oh|omg|straight|uh|unhappy|unimpressed|whatever
1F636|face without mouth|awkward|blank|expressionless|mouthless|mute|quiet|secret|silence|silent|speechless
1FAE5|dotted line face|depressed|disappear|hidden|hide|introvert|invisible|meh|whatever|wtv
1F636-200D-1F32B-FE0F|face in clouds|absentminded|fog|head
1F60F|smirking face|boss|dapper|flirt|homie|kidding|leer|shade|slick|sly|smug|snicker|suave|suspicious|swag
1F612|unamused face|...|bored|fine|jealous|jelly|pissed|smh|ugh|uhh|unhappy|weird|whatever
1F644|face with rolling eyes|eyeroll|shade|ugh|whatever
1F62C|grimacing face|awkward|dentist|grimace|grinning|smile|smiling
1F62E-200D-1F4A8|face exhaling|blowing|exhale|exhausted|gasp|groan|relief|sigh|smiley|smoke|whisper|whistle
1F925|lying face|liar|lie|pinocchio
1F60C|relieved face|calm|peace|relief|zen
1F614|pensive face|awful|bored|dejected|died|disappointed|losing|lost|sad|sucks
1F62A|sleepy face|crying|good|night|sad|sleeping|tired
1F924|drooling face
1F634|sleeping face|bedtime|goodnight|nap|tired|whatever|yawn|zzz
1F637|face with medical mask|cold|dentist|dermatologist|doctor|dr|germs|medicine|sick
1F912|face with thermometer|ill|sick
1F915|face with head-bandage|hurt|injury|ouch
1F922|nauseated face|gross|nasty|sick|vomit
1F92E|face vomiting|barf|gross|puke|sick|spew|throw|up
1F927|sneezing face|fever|flu|gesundheit|sick|sneeze
1F975|hot face|dying|feverish|heat|panting|red-faced|stroke|sweating|tongue
1F976|cold face|blue-faced|freezing|frostbite|icicles|subzero|teeth
1F974|woozy face|dizzy|drunk|eyes|intoxicated|mouth|tipsy|uneven|wavy
1F635|face with crossed-out eyes|dead|dizzy|feels|knocked|sick|tired
1F635-200D-1F4AB|face with spiral eyes|confused|dizzy|hypnotized|omg|smiley|trouble|whoa|woah|woozy
1F92F|exploding head|explode|mindblown|no|shocked|way
1F920|cowboy hat face|cowgirl
1F973|partying face|bday|birthday|celebrate|celebration|excited|happy|hat|hooray|horn
1F978|disguised face|eyebrow|glasses|incognito|moustache|mustache|nose|person|spy|tash
1F60E|smiling face with sunglasses|awesome|beach|bright|bro|chilling|cool|rad|relaxed|shades|slay|smile|style|swag|win
1F913|nerd face|brainy|clever|expert|geek|gifted|glasses|intelligent|smart
1F9D0|face with monocle|classy|fancy|rich|stuffy|wealthy
1F615|confused face|befuddled|confusing|dunno|frown|hm|meh|not|sad|sorry|sure
1FAE4|face with diagonal mouth|confused|confusion|disappointed|doubtful|frustrated|frustration|meh|skeptical|unsure|whatever|wtv
1F61F|worried face|anxious|butterflies|nerves|nervous|sad|stressed|surprised|worry
1F641|slightly frowning face|sad
2639-FE0F|frowning face|sad
1F62E|face with open mouth|believe|forgot|omg|shocked|surprised|sympathy|unbelievable|unreal|whoa|wow|you
1F62F|hushed face|epic|omg|stunned|surprised|whoa|woah
1F632|astonished face|cost|no|omg|shocked|totally|way
1F633|flushed face|amazed|awkward|crazy|dazed|dead|disbelief|embarrassed|geez|heat|hot|impressed|jeez|what|wow
1F97A|pleading face|begging|big|eyes|mercy|not|please|pretty|puppy|sad|why
1F979|face holding back tears|admiration|aww|cry|embarrassed|feelings|grateful|gratitude|joy|please|proud|resist|sad
1F626|frowning face with open mouth|caught|guard|scared|scary|surprise|what|wow
1F627|anguished face|forgot|scared|scary|stressed|surprise|unhappy|what|wow
1F628|fearful face|afraid|anxious|blame|scared|worried
1F630|anxious face with sweat|blue|cold|eek|mouth|nervous|open|rushed|scared|yikes
1F625|sad but relieved face|anxious|call|close|complicated|disappointed|not|sweat|time|whew
1F622|crying face|awful|feels|miss|sad|tear|triste|unhappy
1F62D|loudly crying face|bawling|sad|sob|tears|unhappy
1F631|face screaming in fear|epic|fearful|munch|scared|screamer|shocked|surprised|woah
1F616|confounded face|annoyed|confused|cringe|distraught|feels|frustrated|mad|sad
1F623|persevering face|concentrate|concentration|focus|headache|persevere
1F61E|disappointed face|awful|blame|dejected|fail|losing|sad|unhappy
1F613|downcast face with sweat|close|cold|feels|headache|nervous|sad|scared|yikes
1F629|weary face|crying|fail|feels|hungry|mad|nooo|sad|sleepy|tired|unhappy
1F62B|tired face|cost|feels|nap|sad|sneeze
1F971|yawning face|bedtime|bored|goodnight|nap|sleepy|tired|whatever|zzz
1F624|face with steam from nose|anger|angry|feels|fume|fuming|furious|fury|mad|triumph|unhappy|won
1F621|enraged face|anger|angry|feels|maddening|pouting|red|shade|unhappy|upset
1F620|angry face|anger|blame|feels|frustrated|maddening|rage|shade|unhappy|upset
1F92C|face with symbols on mouth|censor|cursing|cussing|mad|pissed|swearing
1F608|smiling face with horns|demon|devil|fairytale|fantasy|purple|shade|smile
1F47F|angry face with horns|demon|devil|fairytale|fantasy|imp|mischievous|purple|shade
1F480|skull|body|dead|death|face|fairytale|i’m|lmao|monster|yolo
2620-FE0F|skull and crossbones|dead|death|face|monster
1F4A9|pile of poo|bs|comic|doo|dung|face|fml|monster|poop|smelly|smh|stinks|stinky|turd
1F921|clown face
1F479|ogre|creature|devil|face|fairytale|fantasy|mask|monster|scary
1F47A|goblin|angry|creature|face|fairytale|fantasy|mask|mean|monster
1F47B|ghost|boo|creature|excited|face|fairytale|fantasy|halloween|haunting|monster|scary|silly
1F47D|alien|creature|extraterrestrial|face|fairytale|fantasy|monster|space|ufo
1F47E|alien monster|creature|extraterrestrial|face|fairytale|fantasy|gamer|games|pixelated|space|ufo
1F916|robot|face|monster
1F63A|grinning cat|animal|face|mouth|open|smile|smiling
1F638|grinning cat with smiling eyes|animal|face|smile
1F639|cat with tears of joy|animal|face|laughing|lol
1F63B|smiling cat with heart-eyes|animal|face|love|smile
1F63C|cat with wry smile|animal|face|ironic
1F63D|kissing cat|animal|closed|eyes|face
1F640|weary cat|animal|face|oh|surprised
1F63F|crying cat|animal|face|sad|tear
1F63E|pouting cat|animal|face
1F648|see-no-evil monkey|embarrassed|face|forbidden|forgot|gesture|hide|omg|prohibited|scared|secret|smh|watch
1F649|hear-no-evil monkey|animal|ears|face|forbidden|gesture|listen|not|prohibited|secret|shh|tmi
1F64A|speak-no-evil monkey|animal|face|forbidden|gesture|not|oops|prohibited|quiet|secret|stealth
1F48C|love letter|heart|mail|romance|valentine
1F498|heart with arrow|143|adorbs|cupid|date|emotion|ily|love|romance|valentine
1F49D|heart with ribbon|143|anniversary|emotion|ily|kisses|valentine|xoxo
1F496|sparkling heart|143|emotion|excited|good|ily|kisses|morning|night|sparkle|xoxo
1F497|growing heart|143|emotion|excited|heartpulse|ily|kisses|muah|nervous|xoxo
1F493|beating heart|143|cardio|emotion|heartbeat|ily|love|pulsating|pulse
1F49E|revolving hearts|143|adorbs|anniversary|emotion
1F495|two hearts|143|anniversary|date|dating|emotion|ily|kisses|love|loving|xoxo
1F49F|heart decoration|143|emotion|hearth|purple|white
2763-FE0F|heart exclamation|heavy|mark|punctuation
1F494|broken heart|break|crushed|emotion|heartbroken|lonely|sad
2764-FE0F-200D-1F525|heart on fire|burn|love|lust|sacred
2764-FE0F-200D-1FA79|mending heart|healthier|improving|recovering|recuperating|well
2764-FE0F|red heart|emotion|love
1F9E1|orange heart|143
1F49B|yellow heart|143|cardiac|emotion|ily|love
1F49A|green heart|143|emotion|ily|love|romantic
1F499|blue heart|143|emotion|ily|love|romance
1F49C|purple heart|143|bestest|emotion|ily|love
1F90E|brown heart|143
1F5A4|black heart|evil|wicked
1F90D|white heart|143
1F48B|kiss mark|dating|emotion|heart|kissing|lips|romance|sexy
1F4AF|hundred points|100|a+|agree|clearly|definitely|faithful|fleek|full|keep|perfect|score|true|truth|yup
1F4A2|anger symbol|angry|comic|mad|upset
1F4A5|collision|bomb|boom|collide|comic|explode
1F4AB|dizzy|comic|shining|shooting|stars
1F4A6|sweat droplets|comic|drip|drops|splashing|squirt|water|wet|workout
1F4A8|dashing away|cloud|comic|fart|fast|gone|gotta|running|smoke
1F573-FE0F|hole
1F4AC|speech balloon|bubble|comic|dialog|message|sms|talk|text|typing
1F441-FE0F-200D-1F5E8-FE0F|eye in speech bubble|balloon|witness
1F5E8-FE0F|left speech bubble|balloon|dialog
1F5EF-FE0F|right anger bubble|angry|balloon|mad
1F4AD|thought balloon|bubble|cartoon|cloud|comic|daydream|decisions|idea|invention|realize|think|thoughts|wonder
1F4A4|zzz|comic|goodnight|sleeping|sleepy|tired
people & body
1F44B|waving hand|bye|cya|g2g|greetings|gtg|hello|hey|hi|later|outtie|ttfn|ttyl|wave|you
1F91A|raised back of hand|backhand
1F590-FE0F|hand with fingers splayed|raised|stop
270B|raised hand|5|five|high|stop
1F596|vulcan salute|finger|hands
1FAF1|rightwards hand|handshake|hold|reach
1FAF2|leftwards hand|handshake|hold|reach
1FAF3|palm down hand|dismiss|dropped|pick|shoo|up
1FAF4|palm up hand|beckon|catch|come|hold|know|lift|offer|tell
1F44C|ok hand|awesome|bet|dope|fleek|fosho|gotcha|legit|okay|pinch|rad|sure|sweet|three
1F90C|pinched fingers|gesture|hand|hold|huh|interrogation|patience|relax|sarcastic|ugh|what|zip
1F90F|pinching hand|amount|bit|fingers|little|small|sort
270C-FE0F|victory hand|peace
1F91E|crossed fingers|hand|luck
1FAF0|hand with index finger and thumb crossed|<3|expensive|heart|love|money|snap
1F91F|love-you gesture|fingers|hand|ily|three
1F918|sign of the horns|finger|hand|rock-on
1F919|call me hand|hang|loose|shaka
1F448|backhand index pointing left|finger
1F449|backhand index pointing right|finger
1F446|backhand index pointing up|finger
1F595|middle finger|hand
1F447|backhand index pointing down|finger
261D-FE0F|index pointing up|finger|hand|this
1FAF5|index pointing at the viewer|finger|hand|poke|you
1F44D|thumbs up|+1|good|hand|like|yes
1F44E|thumbs down|-1|bad|dislike|good|hand|nope
270A|raised fist|clenched|hand|punch|solidarity
1F44A|oncoming fist|absolutely|agree|boom|bro|bruh|bump|clenched|correct|hand|knuckle|pound|punch|rock|ttyl
1F91B|left-facing fist|leftwards
1F91C|right-facing fist|rightwards
1F44F|clapping hands|applause|approval|awesome|congrats|congratulations|excited|good|great|homie|job|nice|prayed|well|yay
1F64C|raising hands|celebration|gesture|hooray|praise|raised
1FAF6|heart hands|<3|love|you
1F450|open hands|hug|jazz|swerve
1F932|palms up together|cupped|dua|hands|prayer|wish
1F91D|handshake|agreement|deal|meeting
1F64F|folded hands|appreciate|ask|beg|blessed|bow|cmon|five|gesture|high|please|pray|thanks|thx
270D-FE0F|writing hand|write
1F485|nail polish|bored|care|cosmetics|done|makeup|manicure|whatever
1F933|selfie|camera|phone
1F4AA|flexed biceps|arm|beast|bench|bodybuilder|bro|curls|gains|gym|jacked|muscle|press|ripped|strong|weightlift
1F9BE|mechanical arm|accessibility|prosthetic
1F9BF|mechanical leg|accessibility|prosthetic
1F9B5|leg|bent|foot|kick|knee|limb
1F9B6|foot|ankle|feet|kick|stomp
1F442|ear|body|ears|hearing|listening|sound
1F9BB|ear with hearing aid|accessibility|hard
1F443|nose|body|noses|nosey|odor|smells
1F9E0|brain|intelligent|smart
1FAC0|anatomical heart|cardiology|heartbeat|organ|pulse|real|red
1FAC1|lungs|breathe|exhalation|inhalation|organ|respiration
1F9B7|tooth|dentist|pearly|teeth|white
1F9B4|bone|bones|dog|skeleton|wishbone
1F440|eyes|body|face|googly|looking|omg|peep|seeing
1F441-FE0F|eye|1|body|one
1F445|tongue|body|lick|slurp
1F444|mouth|beauty|body|kissing|lipstick
1FAE6|biting lip|anxious|bite|fear|flirting|kiss|lipstick|nervous|sexy|uncomfortable|worried|worry
1F476|baby|babies|children|goo|infant|newborn|pregnant|young
1F9D2|child|bright-eyed|grandchild|kid|younger
1F466|boy|bright-eyed|child|grandson|kid|younger
1F467|girl|bright-eyed|child|granddaughter|kid|virgo|younger|zodiac
1F9D1|person|adult
1F471|person: blond hair|blond-haired|human
1F468|man|adult|bro
1F9D4|person: beard|bearded|whiskers
1F9D4-200D-2642-FE0F|man: beard|bearded|whiskers
1F9D4-200D-2640-FE0F|woman: beard|bearded|whiskers
1F468-200D-1F9B0|man: red hair|adult|bro
1F468-200D-1F9B1|man: curly hair|adult|bro
1F468-200D-1F9B3|man: white hair|adult|bro
1F468-200D-1F9B2|man: bald|adult|bro
1F469|woman|adult|lady
1F469-200D-1F9B0|woman: red hair|adult|lady
1F9D1-200D-1F9B0|person: red hair|adult
1F469-200D-1F9B1|woman: curly hair|adult|lady
1F9D1-200D-1F9B1|person: curly hair|adult
1F469-200D-1F9B3|woman: white hair|adult|lady
1F9D1-200D-1F9B3|person: white hair|adult
1F469-200D-1F9B2|woman: bald|adult|lady
1F9D1-200D-1F9B2|person: bald|adult
1F471-200D-2640-FE0F|woman: blond hair|blond-haired|blonde
1F471-200D-2642-FE0F|man: blond hair|blond-haired
1F9D3|older person|adult|elderly|grandparent|wise
1F474|old man|adult|bald|elderly|gramps|grandfather|grandpa|wise
1F475|old woman|adult|elderly|grandma|grandmother|granny|lady|wise
1F64D|person frowning|annoyed|disappointed|disgruntled|disturbed|frustrated|gesture|irritated|upset
1F64D-200D-2642-FE0F|man frowning|annoyed|disappointed|disgruntled|disturbed|frustrated|gesture|irritated|upset
1F64D-200D-2640-FE0F|woman frowning|annoyed|disappointed|disgruntled|disturbed|frustrated|gesture|irritated|upset
1F64E|person pouting|disappointed|downtrodden|frown|grimace|scowl|sulk|upset|whine
1F64E-200D-2642-FE0F|man pouting|disappointed|downtrodden|frown|grimace|scowl|sulk|upset|whine
1F64E-200D-2640-FE0F|woman pouting|disappointed|downtrodden|frown|grimace|scowl|sulk|upset|whine
1F645|person gesturing no|forbidden|gesture|hand|not|prohibit
1F645-200D-2642-FE0F|man gesturing no|forbidden|gesture|hand|not|prohibit
1F645-200D-2640-FE0F|woman gesturing no|forbidden|gesture|hand|not|prohibit
1F646|person gesturing ok|exercise|gesture|hand|omg
1F646-200D-2642-FE0F|man gesturing ok|exercise|gesture|hand|omg
1F646-200D-2640-FE0F|woman gesturing ok|exercise|gesture|hand|omg
1F481|person tipping hand|fetch|flick|flip|gossip|sarcasm|sarcastic|sassy|seriously|whatever
1F481-200D-2642-FE0F|man tipping hand|fetch|flick|flip|gossip|sarcasm|sarcastic|sassy|seriously|whatever
1F481-200D-2640-FE0F|woman tipping hand|fetch|flick|flip|gossip|sarcasm|sarcastic|sassy|seriously|whatever
1F64B|person raising hand|gesture|here|know|me|pick|question|raise
1F64B-200D-2642-FE0F|man raising hand|gesture|here|know|me|pick|question|raise
1F64B-200D-2640-FE0F|woman raising hand|gesture|here|know|me|pick|question|raise
1F9CF|deaf person|accessibility|gesture|hear
1F9CF-200D-2642-FE0F|deaf man|accessibility|gesture|hear
1F9CF-200D-2640-FE0F|deaf woman|accessibility|gesture|hear
1F647|person bowing|apology|ask|beg|favor|forgive|gesture|meditate|meditation|pity|regret|sorry
1F647-200D-2642-FE0F|man bowing|apology|ask|beg|favor|forgive|gesture|meditate|meditation|pity|regret|sorry
1F647-200D-2640-FE0F|woman bowing|apology|ask|beg|favor|forgive|gesture|meditate|meditation|pity|regret|sorry
1F926|person facepalming|again|bewilder|disbelief|exasperation|not|oh|omg|shock|smh
1F926-200D-2642-FE0F|man facepalming|again|bewilder|disbelief|exasperation|not|oh|omg|shock|smh
1F926-200D-2640-FE0F|woman facepalming|again|bewilder|disbelief|exasperation|not|oh|omg|shock|smh
1F937|person shrugging|doubt|dunno|guess|idk|ignorance|indifference|knows|maybe|whatever|who
1F937-200D-2642-FE0F|man shrugging|doubt|dunno|guess|idk|ignorance|indifference|knows|maybe|whatever|who
1F937-200D-2640-FE0F|woman shrugging|doubt|dunno|guess|idk|ignorance|indifference|knows|maybe|whatever|who
1F9D1-200D-2695-FE0F|health worker|doctor|healthcare|nurse|therapist
1F468-200D-2695-FE0F|man health worker|doctor|healthcare|nurse|therapist
1F469-200D-2695-FE0F|woman health worker|doctor|healthcare|nurse|therapist
1F9D1-200D-1F393|student|graduate
1F468-200D-1F393|man student|graduate
1F469-200D-1F393|woman student|graduate
1F9D1-200D-1F3EB|teacher|instructor|lecturer|professor
1F468-200D-1F3EB|man teacher|instructor|lecturer|professor
1F469-200D-1F3EB|woman teacher|instructor|lecturer|professor
1F9D1-200D-2696-FE0F|judge|justice|law|scales
1F468-200D-2696-FE0F|man judge|justice|law|scales
1F469-200D-2696-FE0F|woman judge|justice|law|scales
1F9D1-200D-1F33E|farmer|gardener|rancher
1F468-200D-1F33E|man farmer|gardener|rancher
1F469-200D-1F33E|woman farmer|gardener|rancher
1F9D1-200D-1F373|cook|chef
1F468-200D-1F373|man cook|chef
1F469-200D-1F373|woman cook|chef
1F9D1-200D-1F527|mechanic|electrician|plumber|tradesperson
1F468-200D-1F527|man mechanic|electrician|plumber|tradesperson
1F469-200D-1F527|woman mechanic|electrician|plumber|tradesperson
1F9D1-200D-1F3ED|factory worker|assembly|industrial
1F468-200D-1F3ED|man factory worker|assembly|industrial
1F469-200D-1F3ED|woman factory worker|assembly|industrial
1F9D1-200D-1F4BC|office worker|architect|business|manager|white-collar
1F468-200D-1F4BC|man office worker|architect|business|manager|white-collar
1F469-200D-1F4BC|woman office worker|architect|business|manager|white-collar
1F9D1-200D-1F52C|scientist|biologist|chemist|engineer|mathematician|physicist
1F468-200D-1F52C|man scientist|biologist|chemist|engineer|mathematician|physicist
1F469-200D-1F52C|woman scientist|biologist|chemist|engineer|mathematician|physicist
1F9D1-200D-1F4BB|technologist|coder|computer|developer|inventor|software
1F468-200D-1F4BB|man technologist|coder|computer|developer|inventor|software
1F469-200D-1F4BB|woman technologist|coder|computer|developer|inventor|software
1F9D1-200D-1F3A4|singer|actor|entertainer|rockstar
1F468-200D-1F3A4|man singer|actor|entertainer|rockstar
1F469-200D-1F3A4|woman singer|actor|entertainer|rockstar
1F9D1-200D-1F3A8|artist|palette
1F468-200D-1F3A8|man artist|palette
1F469-200D-1F3A8|woman artist|palette
1F9D1-200D-2708-FE0F|pilot|plane
1F468-200D-2708-FE0F|man pilot|plane
1F469-200D-2708-FE0F|woman pilot|plane
1F9D1-200D-1F680|astronaut|rocket|space
1F468-200D-1F680|man astronaut|rocket|space
1F469-200D-1F680|woman astronaut|rocket|space
1F9D1-200D-1F692|firefighter|firetruck
1F468-200D-1F692|man firefighter|firetruck
1F469-200D-1F692|woman firefighter|firetruck
1F46E|police officer|apprehend|arrest|citation|cop|law|pulled|undercover
1F46E-200D-2642-FE0F|man police officer|apprehend|arrest|citation|cop|law|pulled|undercover
1F46E-200D-2640-FE0F|woman police officer|apprehend|arrest|citation|cop|law|pulled|undercover
1F575-FE0F|detective|sleuth|spy
1F575-FE0F-200D-2642-FE0F|man detective|sleuth|spy
1F575-FE0F-200D-2640-FE0F|woman detective|sleuth|spy
1F482|guard|buckingham|helmet|london|palace
1F482-200D-2642-FE0F|man guard|buckingham|helmet|london|palace
1F482-200D-2640-FE0F|woman guard|buckingham|helmet|london|palace
1F977|ninja|assassin|fighter|hidden|person|secret|skills|sly|soldier|stealth|war
1F477|construction worker|fix|hardhat|man|person|rebuild|remodel|repair
1F477-200D-2642-FE0F|man construction worker|fix|hardhat|rebuild|remodel|repair
1F477-200D-2640-FE0F|woman construction worker|fix|hardhat|rebuild|remodel|repair
1FAC5|person with crown|monarch|noble|regal|royalty
1F934|prince|crown|fairytale|fantasy|king|royalty
1F478|princess|crown|fairytale|fantasy|queen|royalty
1F473|person wearing turban
1F473-200D-2642-FE0F|man wearing turban
1F473-200D-2640-FE0F|woman wearing turban
1F472|person with skullcap|chinese|guapi|hat|mao
1F9D5|woman with headscarf|bandana|hijab|kerchief|mantilla|tichel
1F935|person in tuxedo|formal|wedding
1F935-200D-2642-FE0F|man in tuxedo|formal|groom|wedding
1F935-200D-2640-FE0F|woman in tuxedo|formal|wedding
1F470|person with veil|wedding
1F470-200D-2642-FE0F|man with veil|wedding
1F470-200D-2640-FE0F|woman with veil|bride|wedding
1F930|pregnant woman
1FAC3|pregnant man|belly|bloated|full|overeat
1FAC4|pregnant person|belly|bloated|full|overeat|stuffed
1F931|breast-feeding|baby|mom|mother|nursing|woman
1F469-200D-1F37C|woman feeding baby|mom|mother|nanny|newborn|nursing
1F468-200D-1F37C|man feeding baby|dad|father|nanny|newborn|nursing
1F9D1-200D-1F37C|person feeding baby|nanny|newborn|nursing|parent
1F47C|baby angel|church|face|fairytale|fantasy
1F385|santa claus|celebration|christmas|fairy|fantasy|father|holiday|merry|tale|xmas
1F936|mrs. claus|celebration|christmas|fairy|fantasy|holiday|merry|mother|santa|tale|xmas
1F9D1-200D-1F384|mx claus|celebration|christmas|fairy|fantasy|holiday|merry|santa|tale|xmas
1F9B8|superhero|good|superpower
1F9B8-200D-2642-FE0F|man superhero|good|superpower
1F9B8-200D-2640-FE0F|woman superhero|good|heroine|superpower
1F9B9|supervillain|bad|criminal|evil|superpower
1F9B9-200D-2642-FE0F|man supervillain|bad|criminal|evil|superpower
1F9B9-200D-2640-FE0F|woman supervillain|bad|criminal|evil|superpower
1F9D9|mage|fantasy|magic|play|sorcerer|sorceress|sorcery|spell|summon|witch|wizard
1F9D9-200D-2642-FE0F|man mage|fantasy|magic|play|sorcerer|sorceress|sorcery|spell|summon|witch|wizard
1F9D9-200D-2640-FE0F|woman mage|fantasy|magic|play|sorcerer|sorceress|sorcery|spell|summon|witch|wizard
1F9DA|fairy|fairytale|fantasy|myth|person|pixie|wings
1F9DA-200D-2642-FE0F|man fairy|fairytale|fantasy|myth|oberon|person|pixie|puck|wings
1F9DA-200D-2640-FE0F|woman fairy|fairytale|fantasy|myth|person|pixie|titania|wings
1F9DB|vampire|blood|dracula|fangs|halloween|scary|supernatural|teeth|undead
1F9DB-200D-2642-FE0F|man vampire|blood|fangs|halloween|scary|supernatural|teeth|undead
1F9DB-200D-2640-FE0F|woman vampire|blood|fangs|halloween|scary|supernatural|teeth|undead
1F9DC|merperson|creature|fairytale|folklore|ocean|sea|siren|trident
1F9DC-200D-2642-FE0F|merman|creature|fairytale|folklore|neptune|ocean|poseidon|sea|siren|trident|triton
1F9DC-200D-2640-FE0F|mermaid|creature|fairytale|folklore|merwoman|ocean|sea|siren|trident
1F9DD|elf|elves|enchantment|fantasy|folklore|magical|myth
1F9DD-200D-2642-FE0F|man elf|elves|enchantment|fantasy|folklore|magical|myth
1F9DD-200D-2640-FE0F|woman elf|elves|enchantment|fantasy|folklore|magical|myth
1F9DE|genie|djinn|fantasy|lamp|myth|rub|wishes
1F9DE-200D-2642-FE0F|man genie|djinn|fantasy|lamp|myth|rub|wishes
1F9DE-200D-2640-FE0F|woman genie|djinn|fantasy|lamp|myth|rub|wishes
1F9DF|zombie|apocalypse|halloween|horror|scary|undead|walking
1F9DF-200D-2642-FE0F|man zombie|apocalypse|halloween|horror|scary|undead|walking
1F9DF-200D-2640-FE0F|woman zombie|apocalypse|halloween|horror|scary|undead|walking
1F9CC|troll|fairy|fantasy|monster|tale|trolling
1F486|person getting massage|face|headache|relaxing|salon|soothe|spa|tension|therapy|treatment
1F486-200D-2642-FE0F|man getting massage|face|headache|relaxing|salon|soothe|spa|tension|therapy|treatment
1F486-200D-2640-FE0F|woman getting massage|face|headache|relaxing|salon|soothe|spa|tension|therapy|treatment
1F487|person getting haircut|barber|beauty|chop|cosmetology|groom|parlor|shears|style
1F487-200D-2642-FE0F|man getting haircut|barber|beauty|chop|cosmetology|groom|parlor|person|shears|style
1F487-200D-2640-FE0F|woman getting haircut|barber|beauty|chop|cosmetology|groom|parlor|person|shears|style
1F6B6|person walking|amble|gait|hike|man|pace|pedestrian|stride|stroll
1F6B6-200D-2642-FE0F|man walking|amble|gait|hike|pace|pedestrian|stride|stroll
1F6B6-200D-2640-FE0F|woman walking|amble|gait|hike|pace|pedestrian|stride|stroll
1F9CD|person standing
1F9CD-200D-2642-FE0F|man standing
1F9CD-200D-2640-FE0F|woman standing
1F9CE|person kneeling|knees
1F9CE-200D-2642-FE0F|man kneeling|knees
1F9CE-200D-2640-FE0F|woman kneeling|knees
1F9D1-200D-1F9AF|person with white cane|accessibility|blind|probing
1F468-200D-1F9AF|man with white cane|accessibility|blind|probing
1F469-200D-1F9AF|woman with white cane|accessibility|blind|probing
1F9D1-200D-1F9BC|person in motorized wheelchair|accessibility
1F468-200D-1F9BC|man in motorized wheelchair|accessibility
1F469-200D-1F9BC|woman in motorized wheelchair|accessibility
1F9D1-200D-1F9BD|person in manual wheelchair|accessibility
1F468-200D-1F9BD|man in manual wheelchair|accessibility
1F469-200D-1F9BD|woman in manual wheelchair|accessibility
1F3C3|person running|fast|hurry|marathon|move|quick|race|racing|rush|speed
1F3C3-200D-2642-FE0F|man running|fast|hurry|marathon|move|quick|race|racing|rush|speed
1F3C3-200D-2640-FE0F|woman running|fast|hurry|marathon|move|quick|race|racing|rush|speed
1F483|woman dancing|dancer|elegant|festive|flair|flamenco|groove|let’s|salsa|tango
1F57A|man dancing|dancer|elegant|festive|flair|flamenco|groove|let’s|salsa|tango
1F574-FE0F|person in suit levitating|business
1F46F|people with bunny ears|bestie|bff|counterpart|dancer|double|identical|pair|partying|soulmate|twinsies
1F46F-200D-2642-FE0F|men with bunny ears|bestie|bff|counterpart|dancer|double|identical|pair|partying|people|soulmate|twinsies
1F46F-200D-2640-FE0F|women with bunny ears|bestie|bff|counterpart|dancer|double|identical|pair|partying|people|soulmate|twinsies
1F9D6|person in steamy room|day|luxurious|pamper|relax|sauna|spa|steambath|unwind
1F9D6-200D-2642-FE0F|man in steamy room|day|luxurious|pamper|relax|sauna|spa|steambath|unwind
1F9D6-200D-2640-FE0F|woman in steamy room|day|luxurious|pamper|relax|sauna|spa|steambath|unwind
1F9D7|person climbing|climber|mountain|rock|scale|up
1F9D7-200D-2642-FE0F|man climbing|climber|mountain|rock|scale|up
1F9D7-200D-2640-FE0F|woman climbing|climber|mountain|rock|scale|up
1F93A|person fencing|fencer|sword
1F3C7|horse racing|jockey|racehorse|riding|sport
26F7-FE0F|skier|snow
1F3C2|snowboarder|ski|sport
1F3CC-FE0F|person golfing|ball|birdie|caddy|driving|green|pga|putt|range|tee
1F3CC-FE0F-200D-2642-FE0F|man golfing|ball|birdie|caddy|driving|green|pga|putt|range|tee
1F3CC-FE0F-200D-2640-FE0F|woman golfing|ball|birdie|caddy|driving|green|pga|putt|range|tee
1F3C4|person surfing|beach|ocean|sport|surfer|swell|waves
1F3C4-200D-2642-FE0F|man surfing|beach|ocean|sport|surfer|swell|waves
1F3C4-200D-2640-FE0F|woman surfing|beach|ocean|person|sport|surfer|swell|waves
1F6A3|person rowing boat|canoe|cruise|fishing|lake|oar|paddle|raft|river|rowboat
1F6A3-200D-2642-FE0F|man rowing boat|canoe|cruise|fishing|lake|oar|paddle|raft|river|rowboat
1F6A3-200D-2640-FE0F|woman rowing boat|canoe|cruise|fishing|lake|oar|paddle|raft|river|rowboat
1F3CA|person swimming|freestyle|sport|swimmer|triathlon
1F3CA-200D-2642-FE0F|man swimming|freestyle|sport|swimmer|triathlon
1F3CA-200D-2640-FE0F|woman swimming|freestyle|sport|swimmer|triathlon
26F9-FE0F|person bouncing ball|athletic|basketball|championship|dribble|net|player|throw
26F9-FE0F-200D-2642-FE0F|man bouncing ball|athletic|basketball|championship|dribble|net|player|throw
26F9-FE0F-200D-2640-FE0F|woman bouncing ball|athletic|basketball|championship|dribble|net|player|throw
1F3CB-FE0F|person lifting weights|barbell|bodybuilder|deadlift|powerlifting|weightlifter|workout
1F3CB-FE0F-200D-2642-FE0F|man lifting weights|barbell|bodybuilder|deadlift|powerlifting|weightlifter|workout
1F3CB-FE0F-200D-2640-FE0F|woman lifting weights|barbell|bodybuilder|deadlift|powerlifting|weightlifter|workout
1F6B4|person biking|bicycle|bicyclist|bike|riding|sport
1F6B4-200D-2642-FE0F|man biking|bicycle|bicyclist|bike|riding|sport
1F6B4-200D-2640-FE0F|woman biking|bicycle|bicyclist|bike|riding|sport
1F6B5|person mountain biking|bicycle|bicyclist|bike|riding|sport
1F6B5-200D-2642-FE0F|man mountain biking|bicycle|bicyclist|bike|riding|sport
1F6B5-200D-2640-FE0F|woman mountain biking|bicycle|bicyclist|bike|riding|sport
1F938|person cartwheeling|active|excited|flip|gymnastics|happy|somersault
1F938-200D-2642-FE0F|man cartwheeling|active|excited|flip|gymnastics|happy|somersault
1F938-200D-2640-FE0F|woman cartwheeling|active|excited|flip|gymnastics|happy|somersault
1F93C|people wrestling|combat|duel|grapple|ring|tournament|wrestle
1F93C-200D-2642-FE0F|men wrestling|combat|duel|grapple|ring|tournament|wrestle
1F93C-200D-2640-FE0F|women wrestling|combat|duel|grapple|ring|tournament|wrestle
1F93D|person playing water polo|sport|swimming|waterpolo
1F93D-200D-2642-FE0F|man playing water polo|sport|swimming|waterpolo
1F93D-200D-2640-FE0F|woman playing water polo|sport|swimming|waterpolo
1F93E|person playing handball|athletics|catch|chuck|hurl|lob|pitch|sport|throw|toss
1F93E-200D-2642-FE0F|man playing handball|athletics|catch|chuck|hurl|lob|pitch|sport|throw|toss
1F93E-200D-2640-FE0F|woman playing handball|athletics|catch|chuck|hurl|lob|pitch|sport|throw|toss
1F939|person juggling|act|balance|balancing|handle|juggle|manage|multitask|skill
1F939-200D-2642-FE0F|man juggling|act|balance|balancing|handle|juggle|manage|multitask|skill
1F939-200D-2640-FE0F|woman juggling|act|balance|balancing|handle|juggle|manage|multitask|skill
1F9D8|person in lotus position|cross|legged|legs|meditation|peace|relax|serenity|yoga|yogi|zen
1F9D8-200D-2642-FE0F|man in lotus position|cross|legged|legs|meditation|peace|relax|serenity|yoga|yogi|zen
1F9D8-200D-2640-FE0F|woman in lotus position|cross|legged|legs|meditation|peace|relax|serenity|yoga|yogi|zen
1F6C0|person taking bath|bathtub
1F6CC|person in bed|bedtime|goodnight|hotel|nap|sleep|tired|zzz
1F9D1-200D-1F91D-200D-1F9D1|people holding hands|bae|bestie|bff|couple|dating|flirt|friends|twins
1F46D|women holding hands|bae|bestie|bff|couple|dating|flirt|friends|girls|sisters|twins
1F46B|woman and man holding hands|bae|bestie|bff|couple|dating|flirt|friends|twins
1F46C|men holding hands|bae|bestie|bff|boys|brothers|couple|dating|flirt|friends|twins
1F48F|kiss|anniversary|babe|bae|couple|date|dating|heart|love|mwah|person|romance|together|xoxo
1F469-200D-2764-FE0F-200D-1F48B-200D-1F468|kiss: woman, man|anniversary|babe|bae|couple|date|dating|heart|love|mwah|person|romance|together|xoxo
1F468-200D-2764-FE0F-200D-1F48B-200D-1F468|kiss: man, man|anniversary|babe|bae|couple|date|dating|heart|love|mwah|person|romance|together|xoxo
1F469-200D-2764-FE0F-200D-1F48B-200D-1F469|kiss: woman, woman|anniversary|babe|bae|couple|date|dating|heart|love|mwah|person|romance|together|xoxo
1F491|couple with heart|anniversary|babe|bae|dating|kiss|love|person|relationship|romance|together|you
1F469-200D-2764-FE0F-200D-1F468|couple with heart: woman, man|anniversary|babe|bae|dating|kiss|love|person|relationship|romance|together|you
1F468-200D-2764-FE0F-200D-1F468|couple with heart: man, man|anniversary|babe|bae|dating|kiss|love|person|relationship|romance|together|you
1F469-200D-2764-FE0F-200D-1F469|couple with heart: woman, woman|anniversary|babe|bae|dating|kiss|love|person|relationship|romance|together|you
1F468-200D-1F469-200D-1F466|family: man, woman, boy|child
1F468-200D-1F469-200D-1F467|family: man, woman, girl|child
1F468-200D-1F469-200D-1F467-200D-1F466|family: man, woman, girl, boy|child
1F468-200D-1F469-200D-1F466-200D-1F466|family: man, woman, boy, boy|child
1F468-200D-1F469-200D-1F467-200D-1F467|family: man, woman, girl, girl|child
1F468-200D-1F468-200D-1F466|family: man, man, boy|child
1F468-200D-1F468-200D-1F467|family: man, man, girl|child
1F468-200D-1F468-200D-1F467-200D-1F466|family: man, man, girl, boy|child
1F468-200D-1F468-200D-1F466-200D-1F466|family: man, man, boy, boy|child
1F468-200D-1F468-200D-1F467-200D-1F467|family: man, man, girl, girl|child
1F469-200D-1F469-200D-1F466|family: woman, woman, boy|child
1F469-200D-1F469-200D-1F467|family: woman, woman, girl|child
1F469-200D-1F469-200D-1F467-200D-1F466|family: woman, woman, girl, boy|child
1F469-200D-1F469-200D-1F466-200D-1F466|family: woman, woman, boy, boy|child
1F469-200D-1F469-200D-1F467-200D-1F467|family: woman, woman, girl, girl|child
1F468-200D-1F466|family: man, boy|child
1F468-200D-1F466-200D-1F466|family: man, boy, boy|child
1F468-200D-1F467|family: man, girl|child
1F468-200D-1F467-200D-1F466|family: man, girl, boy|child
1F468-200D-1F467-200D-1F467|family: man, girl, girl|child
1F469-200D-1F466|family: woman, boy|child
1F469-200D-1F466-200D-1F466|family: woman, boy, boy|child
1F469-200D-1F467|family: woman, girl|child
1F469-200D-1F467-200D-1F466|family: woman, girl, boy|child
1F469-200D-1F467-200D-1F467|family: woman, girl, girl|child
1F5E3-FE0F|speaking head|face|silhouette
1F464|bust in silhouette|mysterious|shadow
1F465|busts in silhouette|bff|everyone|friends|people
1FAC2|people hugging|comfort|embrace|farewell|friendship|goodbye|hello|love|thanks
1F46A|family|child
1F463|footprints|barefoot|clothing|omw|walk
components
1F3FB|light skin tone|1–2|type
1F3FC|medium-light skin tone|3|type
1F3FD|medium skin tone|4|type
1F3FE|medium-dark skin tone|5|type
1F3FF|dark skin tone|6|type
1F9B0|red hair|ginger|redhead
1F9B1|curly hair|afro|ringlets
1F9B3|white hair|gray|old
1F9B2|bald|chemotherapy|hairless|no|shaven
animals & nature
1F435|monkey face|animal|banana
1F412|monkey|animal|banana
1F98D|gorilla|animal
1F9A7|orangutan|animal|ape|monkey
1F436|dog face|adorbs|animal|pet|puppies|puppy
1F415|dog|animals|dogs|pet
1F9AE|guide dog|accessibility|animal|blind
1F415-200D-1F9BA|service dog|accessibility|animal|assistance
1F429|poodle|animal|dog|fluffy
1F43A|wolf|animal|face
1F98A|fox|animal|face
1F99D|raccoon|animal|curious|sly
1F431|cat face|animal|kitten|kitty|pet
1F408|cat|animals|cats|kitten|pet
1F408-200D-2B1B|black cat|animal|feline|halloween|meow|unlucky
1F981|lion|alpha|animal|face|leo|mane|order|rawr|roar|safari|strong|zodiac
1F42F|tiger face|animal|big|cat|predator
1F405|tiger|animal|big|cat|predator|zoo
1F406|leopard|animal|big|cat|predator|zoo
1F434|horse face|animal|dressage|equine|farm|horses
1F40E|horse|animal|equestrian|farm|racehorse|racing
1F984|unicorn|face
1F993|zebra|animal|stripe
1F98C|deer|animal
1F9AC|bison|animal|buffalo|herd|wisent
1F42E|cow face|animal|farm|milk|moo
1F402|ox|animals|bull|farm|taurus|zodiac
1F403|water buffalo|animal|zoo
1F404|cow|animals|farm|milk|moo
1F437|pig face|animal|bacon|farm|pork
1F416|pig|animal|bacon|farm|pork|sow
1F417|boar|animal|pig
1F43D|pig nose|animal|face|farm|smell|snout
1F40F|ram|animal|aries|horns|male|sheep|zodiac|zoo
1F411|ewe|animal|baa|farm|female|fluffy|lamb|sheep|wool
1F410|goat|animal|capricorn|farm|milk|zodiac
1F42A|camel|animal|desert|dromedary|hump|one
1F42B|two-hump camel|animal|bactrian|desert
1F999|llama|alpaca|animal|guanaco|vicuña|wool
1F992|giraffe|animal|spots
1F418|elephant|animal
1F9A3|mammoth|animal|extinction|large|tusk|wooly
1F98F|rhinoceros|animal
1F99B|hippopotamus|animal
1F42D|mouse face|animal
1F401|mouse|animals
1F400|rat|animal
1F439|hamster|animal|face|pet
1F430|rabbit face|animal|bunny|pet
1F407|rabbit|animal|bunny|pet
1F43F-FE0F|chipmunk|animal|squirrel
1F9AB|beaver|animal|dam|teeth
1F994|hedgehog|animal|spiny
1F987|bat|animal|vampire
1F43B|bear|animal|face|grizzly|growl|honey
1F43B-200D-2744-FE0F|polar bear|animal|arctic|white
1F428|koala|animal|australia|bear|down|face|marsupial|under
1F43C|panda|animal|bamboo|face
1F9A5|sloth|lazy|slow
1F9A6|otter|animal|fishing|playful
1F9A8|skunk|animal|stink
1F998|kangaroo|animal|joey|jump|marsupial
1F9A1|badger|animal|honey|pester
1F43E|paw prints|feet|paws
1F983|turkey|bird|gobble|thanksgiving
1F414|chicken|animal|bird|ornithology
1F413|rooster|animal|bird|ornithology
1F423|hatching chick|animal|baby|bird|egg
1F424|baby chick|animal|bird|ornithology
1F425|front-facing baby chick|animal|bird|newborn|ornithology
1F426|bird|animal|ornithology
1F427|penguin|animal|antarctica|bird|ornithology
1F54A-FE0F|dove|bird|fly|ornithology|peace
1F985|eagle|animal|bird|ornithology
1F986|duck|animal|bird|ornithology
1F9A2|swan|animal|bird|cygnet|duckling|ornithology|ugly
1F989|owl|animal|bird|ornithology|wise
1F9A4|dodo|animal|bird|extinction|large|ornithology
1FAB6|feather|bird|flight|plumage
1F9A9|flamingo|animal|bird|flamboyant|ornithology|tropical
1F99A|peacock|animal|bird|colorful|ornithology|ostentatious|peahen|pretty|proud
1F99C|parrot|animal|bird|ornithology|pirate|talk
1F438|frog|animal|face
1F40A|crocodile|animal|zoo
1F422|turtle|animal|terrapin|tortoise
1F98E|lizard|animal|reptile
1F40D|snake|animal|bearer|ophiuchus|serpent|zodiac
1F432|dragon face|animal|fairytale
1F409|dragon|animal|fairytale|knights
1F995|sauropod|brachiosaurus|brontosaurus|dinosaur|diplodocus
1F996|t-rex|dinosaur|tyrannosaurus
1F433|spouting whale|animal|beach|face|ocean
1F40B|whale|animal|beach|ocean
1F42C|dolphin|animal|beach|flipper|ocean
1F9AD|seal|animal|lion|ocean
1F41F|fish|animal|dinner|fishes|fishing|pisces|zodiac
1F420|tropical fish|animal|fishes
1F421|blowfish|animal
1F988|shark|animal|fish
1F419|octopus|animal|creature|ocean
1F41A|spiral shell|animal|beach|conch|sea
1FAB8|coral|change|climate|ocean|reef|sea
1F980|crab|cancer|zodiac
1F99E|lobster|animal|bisque|claws|seafood
1F990|shrimp|food|shellfish|small
1F991|squid|animal|food|mollusk
1F9AA|oyster|diving|pearl
1F40C|snail|animal|escargot|garden|nature|slug
1F98B|butterfly|insect|pretty
1F41B|bug|animal|garden|insect
1F41C|ant|animal|garden|insect
1F41D|honeybee|animal|bumblebee|insect|nature|spring
1FAB2|beetle|animal|bug|insect
1F41E|lady beetle|animal|garden|insect|ladybird|ladybug|nature
1F997|cricket|animal|bug|grasshopper|insect|orthoptera
1FAB3|cockroach|animal|insect|pest
1F577-FE0F|spider|animal|insect
1F578-FE0F|spider web
1F982|scorpion|scorpius|zodiac
1F99F|mosquito|bite|disease|fever|insect|malaria|pest|virus
1FAB0|fly|animal|disease|insect|maggot|pest|rotting
1FAB1|worm|animal|annelid|earthworm|parasite
1F9A0|microbe|amoeba|bacteria|science|virus
1F490|bouquet|anniversary|birthday|date|flower|love|plant|romance
1F338|cherry blossom|flower|plant|springtime
1F4AE|white flower
1FAB7|lotus|beauty|buddhism|calm|flower|hinduism|peace|purity|serenity
1F3F5-FE0F|rosette|plant
1F339|rose|beauty|elegant|flower|love|plant|red|valentine
1F940|wilted flower|dying
1F33A|hibiscus|flower|plant
1F33B|sunflower|outdoors|plant
1F33C|blossom|buttercup|dandelion|flower|plant
1F337|tulip|blossom|flower|growth|plant
1F331|seedling|plant|sapling|sprout|young
1FAB4|potted plant|decor|grow|house|nurturing
1F332|evergreen tree|christmas|forest|pine
1F333|deciduous tree|forest|green|habitat|shedding
1F334|palm tree|beach|plant|tropical
1F335|cactus|desert|drought|nature|plant
1F33E|sheaf of rice|ear|grains|plant
1F33F|herb|leaf|plant
2618-FE0F|shamrock|irish|plant
1F340|four leaf clover|4|four-leaf|irish|lucky|plant
1F341|maple leaf|falling
1F342|fallen leaf|autumn|falling
1F343|leaf fluttering in wind|blow
1FAB9|empty nest|branch|home|nesting
1FABA|nest with eggs|bird|branch|nesting
1F344|mushroom|fungus|toadstool
food & drink
1F347|grapes|dionysus|fruit
1F348|melon|cantaloupe|fruit
1F349|watermelon|fruit
1F34A|tangerine|citrus|fruit|nectarine|orange|vitamin
1F34B|lemon|citrus|fruit|sour
1F34C|banana|fruit|potassium
1F34D|pineapple|colada|fruit|pina|tropical
1F96D|mango|food|fruit|tropical
1F34E|red apple|diet|food|fruit|health|ripe
1F34F|green apple|fruit
1F350|pear|fruit
1F351|peach|fruit
1F352|cherries|berries|cherry|fruit|red
1F353|strawberry|fruit
1FAD0|blueberries|bilberry|blueberry|food|fruit
1F95D|kiwi fruit|food
1F345|tomato|food|fruit|vegetable
1FAD2|olive|food
1F965|coconut|colada|palm|piña
1F951|avocado|food|fruit
1F346|eggplant|aubergine|vegetable
1F954|potato|food|vegetable
1F955|carrot|food|vegetable
1F33D|ear of corn|crops|farm|maize|maze
1F336-FE0F|hot pepper
1FAD1|bell pepper|capsicum|food|vegetable
1F952|cucumber|food|pickle|vegetable
1F96C|leafy green|bok|burgers|cabbage|choy|kale|lettuce|salad
1F966|broccoli|cabbage|wild
1F9C4|garlic|flavoring
1F9C5|onion|flavoring
1F95C|peanuts|food|vegetable
1FAD8|beans|food|kidney|legume|small
1F330|chestnut|almond|plant
1F35E|bread|carbs|food|grain|loaf|restaurant|toast|wheat
1F950|croissant|bread|breakfast|crescent|food|french|roll
1F956|baguette bread|food|french
1FAD3|flatbread|arepa|food|gordita|lavash|naan|pita
1F968|pretzel|convoluted|twisted
1F96F|bagel|bakery|bread|breakfast|schmear
1F95E|pancakes|breakfast|crêpe|food|hotcake
1F9C7|waffle|breakfast|indecisive|iron
1F9C0|cheese wedge
1F356|meat on bone
1F357|poultry leg|bone|chicken|drumstick|hungry|turkey
1F969|cut of meat|lambchop|porkchop|red|steak
1F953|bacon|breakfast|food|meat
1F354|hamburger|eat|fast|food|hungry
1F35F|french fries|fast|food
1F355|pizza|cheese|food|hungry|pepperoni|slice
1F32D|hot dog|frankfurter|hotdog|sausage
1F96A|sandwich|bread
1F32E|taco|mexican
1F32F|burrito|mexican|wrap
1FAD4|tamale|food|mexican|pamonha|wrapped
1F959|stuffed flatbread|falafel|food|gyro|kebab
1F9C6|falafel|chickpea|meatball
1F95A|egg|breakfast|food
1F373|cooking|breakfast|easy|egg|frying|over|pan|restaurant|side|sunny|up
1F958|shallow pan of food|casserole|paella
1F372|pot of food|soup|stew
1FAD5|fondue|cheese|chocolate|food|melted|pot|ski
1F963|bowl with spoon|breakfast|cereal|congee|oatmeal|porridge
1F957|green salad|food
1F37F|popcorn|movie
1F9C8|butter|dairy
1F9C2|salt|condiment|flavor|mad|salty|shaker|taste|upset
1F96B|canned food
1F371|bento box|food
1F358|rice cracker|food
1F359|rice ball|food|japanese
1F35A|cooked rice|food
1F35B|curry rice|food
1F35C|steaming bowl|chopsticks|food|noodle|pho|ramen|soup
1F35D|spaghetti|food|meatballs|pasta|restaurant
1F360|roasted sweet potato|food
1F362|oden|kebab|restaurant|seafood|skewer|stick
1F363|sushi|food
1F364|fried shrimp|prawn|tempura
1F365|fish cake with swirl|food|pastry|restaurant
1F96E|moon cake|autumn|festival|yuèbǐng
1F361|dango|dessert|japanese|skewer|stick|sweet
1F95F|dumpling|empanada|gyōza|jiaozi|pierogi|potsticker
1F960|fortune cookie|prophecy
1F961|takeout box|chopsticks|delivery|food|oyster|pail
1F366|soft ice cream|dessert|food|icecream|restaurant|serve|sweet
1F367|shaved ice|dessert|restaurant|sweet
1F368|ice cream|dessert|food|restaurant|sweet
1F369|doughnut|breakfast|dessert|donut|food|sweet
1F36A|cookie|chip|chocolate|dessert|sweet
1F382|birthday cake|bday|celebration|dessert|happy|pastry|sweet
1F370|shortcake|dessert|pastry|slice|sweet
1F9C1|cupcake|bakery|dessert|sprinkles|sugar|sweet|treat
1F967|pie|apple|filling|fruit|meat|pastry|pumpkin|slice
1F36B|chocolate bar|candy|dessert|halloween|sweet|tooth
1F36C|candy|cavities|dessert|halloween|restaurant|sweet|tooth|wrapper
1F36D|lollipop|candy|dessert|food|restaurant|sweet
1F36E|custard|dessert|pudding|sweet
1F36F|honey pot|barrel|bear|food|honeypot|jar|sweet
1F37C|baby bottle|babies|birth|drink|infant|milk|newborn
1F95B|glass of milk|drink
2615|hot beverage|cafe|caffeine|chai|coffee|drink|morning|steaming
1FAD6|teapot|brew|drink|food
1F375|teacup without handle|beverage|drink|oolong
1F376|sake|bar|beverage|bottle|cup|drink|restaurant
1F37E|bottle with popping cork|bar|drink
1F377|wine glass|alcohol|bar|beverage|booze|club|drinking|drinks|restaurant
1F378|cocktail glass|alcohol|bar|booze|club|drinking|drinks|mad|martini|men
1F379|tropical drink|alcohol|bar|booze|club|cocktail|drinking|drinks|drunk|mai|party|tropics
1F37A|beer mug|alcohol|ale|bar|booze|drinking|drinks|octoberfest|oktoberfest|pint|stein|summer
1F37B|clinking beer mugs|alcohol|bar|booze|bottoms|cheers|drinking|drinks
1F942|clinking glasses|celebrate|drink
1F943|tumbler glass|liquor|scotch|shot|whiskey|whisky
1FAD7|pouring liquid|accident|drink|empty|glass|oops|spill|water
1F964|cup with straw|drink|juice|malt|soda|soft|water
1F9CB|bubble tea|boba|food|milk|pearl
1F9C3|beverage box|juice|straw|sweet
1F9C9|mate|drink
1F9CA|ice|cold|cube|iceberg
1F962|chopsticks|hashi|jeotgarak|kuaizi
1F37D-FE0F|fork and knife with plate|cooking|dinner|eat
1F374|fork and knife|breakfast|breaky|cooking|cutlery|delicious|dinner|eat|feed|food|hungry|lunch|restaurant|yummy
1F944|spoon|eat|tableware
1F52A|kitchen knife|chef|cooking|hocho|tool|weapon
1FAD9|jar|condiment|container|empty|nothing|sauce|store
1F3FA|amphora|aquarius|cooking|drink|jug|tool|weapon|zodiac
travel & places
1F30D|globe showing europe-africa|earth|world
1F30E|globe showing americas|earth|world
1F30F|globe showing asia-australia|earth|world
1F310|globe with meridians|earth|internet|web|worldwide
1F5FA-FE0F|world map
1F5FE|map of japan
1F9ED|compass|direction|magnetic|navigation|orienteering
1F3D4-FE0F|snow-capped mountain|cold
26F0-FE0F|mountain
1F30B|volcano|eruption|mountain|nature
1F5FB|mount fuji|mountain|nature
1F3D5-FE0F|camping
1F3D6-FE0F|beach with umbrella
1F3DC-FE0F|desert
1F3DD-FE0F|desert island
1F3DE-FE0F|national park
1F3DF-FE0F|stadium
1F3DB-FE0F|classical building
1F3D7-FE0F|building construction|crane
1F9F1|brick|bricks|clay|mortar|wall
1FAA8|rock|boulder|heavy|solid|stone|tough
1FAB5|wood|log|lumber|timber
1F6D6|hut|home|roundhouse|shelter|yurt
1F3D8-FE0F|houses
1F3DA-FE0F|derelict house|home
1F3E0|house|building|country|heart|home|ranch|settle|simple|suburban|suburbia|where
1F3E1|house with garden|building|country|heart|home|ranch|settle|simple|suburban|suburbia|where
1F3E2|office building|city|cubical|job
1F3E3|japanese post office|building
1F3E4|post office|building|european
1F3E5|hospital|building|doctor|medicine
1F3E6|bank|building
1F3E8|hotel|building
1F3E9|love hotel|building
1F3EA|convenience store|24|building|hours
1F3EB|school|building
1F3EC|department store|building
1F3ED|factory|building
1F3EF|japanese castle|building
1F3F0|castle|building|european
1F492|wedding|chapel|hitched|nuptials|romance
1F5FC|tokyo tower
1F5FD|statue of liberty|new|nyc|york
26EA|church|bless|chapel|christian|cross|religion
1F54C|mosque|islam|masjid|muslim|religion
1F6D5|hindu temple
1F54D|synagogue|jewish|judaism|religion|temple
26E9-FE0F|shinto shrine|religion
1F54B|kaaba|hajj|islam|muslim|religion|umrah
26F2|fountain
26FA|tent|camping
1F301|foggy
1F303|night with stars
1F3D9-FE0F|cityscape
1F304|sunrise over mountains|morning
1F305|sunrise|morning|nature
1F306|cityscape at dusk|building|evening|landscape|sunset
1F307|sunset|building|dusk
1F309|bridge at night
2668-FE0F|hot springs|hotsprings|steaming
1F3A0|carousel horse|entertainment
1F6DD|playground slide|amusement|park|playing|sliding|theme
1F3A1|ferris wheel|amusement|park|theme
1F3A2|roller coaster|amusement|park|theme
1F488|barber pole|fresh|haircut|shave
1F3AA|circus tent
1F682|locomotive|caboose|engine|railway|steam|trains|travel
1F683|railway car|electric|train|tram|travel|trolleybus
1F684|high-speed train|railway|shinkansen
1F685|bullet train|high-speed|nose|railway|shinkansen|travel
1F686|train|arrived|choo|railway
1F687|metro|subway|travel
1F688|light rail|arrived|monorail|railway
1F689|station|railway|train
1F68A|tram|trolleybus
1F69D|monorail|vehicle
1F69E|mountain railway|car|trip
1F68B|tram car|trolleybus
1F68C|bus|school|vehicle
1F68D|oncoming bus|cars
1F68E|trolleybus|tram
1F690|minibus|drive|van|vehicle
1F691|ambulance|emergency|vehicle
1F692|fire engine|truck
1F693|police car|5–0|cops|patrol
1F694|oncoming police car
1F695|taxi|cabbie|car|drive|vehicle|yellow
1F696|oncoming taxi|cabbie|cars|drove|hail|yellow
1F697|automobile|car|driving|vehicle
1F698|oncoming automobile|cars|drove|vehicle
1F699|sport utility vehicle|car|drive|recreational|sportutility
1F6FB|pickup truck|automobile|car|flatbed|pick-up|transportation
1F69A|delivery truck|car|drive|vehicle
1F69B|articulated lorry|car|drive|move|semi|truck|vehicle
1F69C|tractor|vehicle
1F3CE-FE0F|racing car|zoom
1F3CD-FE0F|motorcycle|racing
1F6F5|motor scooter
1F9BD|manual wheelchair|accessibility
1F9BC|motorized wheelchair|accessibility
1F6FA|auto rickshaw|tuk
1F6B2|bicycle|bike|class|cycling|cyclist|gang|ride|spinning
1F6F4|kick scooter
1F6F9|skateboard|skater|wheels
1F6FC|roller skate|blades|skates|sport
1F68F|bus stop|busstop
1F6E3-FE0F|motorway|highway|road
1F6E4-FE0F|railway track|train
1F6E2-FE0F|oil drum
26FD|fuel pump|diesel|fuelpump|gasoline|station
1F6DE|wheel|car|circle|tire|turn|vehicle
1F6A8|police car light|alarm|alert|beacon|emergency|revolving|siren
1F6A5|horizontal traffic light|intersection|signal|stoplight
1F6A6|vertical traffic light|drove|intersection|signal|stoplight
1F6D1|stop sign|octagonal
1F6A7|construction|barrier
2693|anchor|ship|tool
1F6DF|ring buoy|float|lifesaver|preserver|rescue|safety|swim
26F5|sailboat|resort|sailing|sea|yacht
1F6F6|canoe|boat
1F6A4|speedboat|billionaire|lake|luxury|millionaire|summer|travel
1F6F3-FE0F|passenger ship
26F4-FE0F|ferry|boat|passenger
1F6E5-FE0F|motor boat|motorboat
1F6A2|ship|boat|passenger|travel
2708-FE0F|airplane|aeroplane|flying|jet|travel
1F6E9-FE0F|small airplane|aeroplane
1F6EB|airplane departure|aeroplane|check-in|departures
1F6EC|airplane arrival|aeroplane|arrivals|arriving|landing
1FA82|parachute|hang-glide|parasail|skydive
1F4BA|seat|chair
1F681|helicopter|roflcopter|travel|vehicle
1F69F|suspension railway
1F6A0|mountain cableway|gondola|lift|ski
1F6A1|aerial tramway|cable|car|gondola|ropeway
1F6F0-FE0F|satellite|space
1F680|rocket|launch|rockets|space|travel
1F6F8|flying saucer|aliens|extra|terrestrial|ufo
1F6CE-FE0F|bellhop bell|hotel
1F9F3|luggage|bag|packing|roller|suitcase|travel
231B|hourglass done|sand|timer
23F3|hourglass not done|flowing|hours|sand|timer|waiting|yolo
231A|watch|clock|time
23F0|alarm clock|hours|hrs|late|time|waiting
23F1-FE0F|stopwatch|clock|time
23F2-FE0F|timer clock
1F570-FE0F|mantelpiece clock|time
1F55B|twelve o’clock|12:00|time
1F567|twelve-thirty|12:30|clock|time
1F550|one o’clock|1:00|time
1F55C|one-thirty|1:30|clock|time
1F551|two o’clock|2:00|time
1F55D|two-thirty|2:30|clock|time
1F552|three o’clock|3:00|time
1F55E|three-thirty|3:30|clock|time
1F553|four o’clock|4:00|time
1F55F|four-thirty|4:30|clock|time
1F554|five o’clock|5:00|time
1F560|five-thirty|5:30|clock|time
1F555|six o’clock|6:00|time
1F561|six-thirty|6:30|clock
1F556|seven o’clock|7:00
1F562|seven-thirty|7:30|clock
1F557|eight o’clock|8:00|time
1F563|eight-thirty|8:30|clock|time
1F558|nine o’clock|9:00|time
1F564|nine-thirty|9:30|clock|time
1F559|ten o’clock|10:00
1F565|ten-thirty|10:30|clock|time
1F55A|eleven o’clock|11:00|time
1F566|eleven-thirty|11:30|clock|time
1F311|new moon|dark|space
1F312|waxing crescent moon|dreams|space
1F313|first quarter moon|space
1F314|waxing gibbous moon|space
1F315|full moon|space
1F316|waning gibbous moon|space
1F317|last quarter moon|space
1F318|waning crescent moon|space
1F319|crescent moon|ramadan|space
1F31A|new moon face|space
1F31B|first quarter moon face|space
1F31C|last quarter moon face|dreams
1F321-FE0F|thermometer|weather
2600-FE0F|sun|bright|rays|space|sunny|weather
1F31D|full moon face|bright
1F31E|sun with face|beach|bright|day|heat|sunny|sunshine|weather
1FA90|ringed planet|saturnine
2B50|star|astronomy|medium|stars|white
1F31F|glowing star|glittery|night|shining|sparkle
1F320|shooting star|falling|night|space
1F30C|milky way|space
2601-FE0F|cloud|weather
26C5|sun behind cloud|cloudy|weather
26C8-FE0F|cloud with lightning and rain|thunderstorm
1F324-FE0F|sun behind small cloud|weather
1F325-FE0F|sun behind large cloud|weather
1F326-FE0F|sun behind rain cloud|weather
1F327-FE0F|cloud with rain|weather
1F328-FE0F|cloud with snow|cold|weather
1F329-FE0F|cloud with lightning|weather
1F32A-FE0F|tornado|cloud|weather|whirlwind
1F32B-FE0F|fog|cloud|weather
1F32C-FE0F|wind face|blow|cloud
1F300|cyclone|dizzy|hurricane|twister|typhoon|weather
1F308|rainbow|gay|genderqueer|glbtq|lesbian|lgbtqia|nature|pride|transgender|weather
1F302|closed umbrella|clothing|rain
2602-FE0F|umbrella|clothing|rain
2614|umbrella with rain drops|clothing|weather
26F1-FE0F|umbrella on ground|rain|sun
26A1|high voltage|danger|electricity|lightning|nature|thunderbolt|zap
2744-FE0F|snowflake|cold|weather
2603-FE0F|snowman|cold
26C4|snowman without snow|cold
2604-FE0F|comet|space
1F525|fire|burn|flame|hot|litaf|tool
1F4A7|droplet|cold|comic|nature|sad|sweat|tear|water|weather
1F30A|water wave|nature|ocean|surfer|surfing
activities
1F383|jack-o-lantern|celebration|halloween|pumpkin
1F384|christmas tree|celebration
1F386|fireworks|boom|celebration|entertainment|yolo
1F387|sparkler|boom|celebration|fireworks
1F9E8|firecracker|dynamite|explosive|fireworks|light|popping|spark
2728|sparkles|*|magic|star
1F388|balloon|birthday|celebrate|celebration
1F389|party popper|awesome|birthday|celebrate|celebration|excited|hooray|tada|woohoo
1F38A|confetti ball|celebrate|celebration|party|woohoo
1F38B|tanabata tree|banner|celebration|japanese
1F38D|pine decoration|bamboo|celebration|japanese|plant
1F38E|japanese dolls|celebration|festival
1F38F|carp streamer|celebration
1F390|wind chime|bell|celebration
1F391|moon viewing ceremony|celebration
1F9E7|red envelope|gift|good|hóngbāo|lai|luck|money|see
1F380|ribbon|celebration
1F381|wrapped gift|birthday|bow|box|celebration|christmas|present|surprise
1F397-FE0F|reminder ribbon|celebration
1F39F-FE0F|admission tickets
1F3AB|ticket|admission|stub
1F396-FE0F|military medal|award|celebration
1F3C6|trophy|champion|champs|prize|slay|sport|victory|winning
1F3C5|sports medal|award|gold|winner
1F947|1st place medal|first|gold
1F948|2nd place medal|second|silver
1F949|3rd place medal|bronze|third
26BD|soccer ball|football|futbol|sport
26BE|baseball|sport
1F94E|softball|glove|sports|underarm
1F3C0|basketball|hoop|sport
1F3D0|volleyball|game
1F3C8|american football|bowl|sport|super
1F3C9|rugby football|sport
1F3BE|tennis|ball|racquet|sport
1F94F|flying disc|ultimate
1F3B3|bowling|ball|game|sport|strike
1F3CF|cricket game|ball|bat
1F3D1|field hockey|ball|game|stick
1F3D2|ice hockey|game|puck|stick
1F94D|lacrosse|ball|goal|sports|stick
1F3D3|ping pong|ball|bat|game|paddle|pingpong|table|tennis
1F3F8|badminton|birdie|game|racquet|shuttlecock
1F94A|boxing glove
1F94B|martial arts uniform|judo|karate|taekwondo
1F945|goal net
26F3|flag in hole|golf|sport
26F8-FE0F|ice skate|skating
1F3A3|fishing pole|entertainment|sport
1F93F|diving mask|scuba|snorkeling
1F3BD|running shirt|athletics|sash
1F3BF|skis|snow|sport
1F6F7|sled|luge|sledge|sleigh|snow|toboggan
1F94C|curling stone|game|rock
1F3AF|bullseye|dart|direct|entertainment|game|hit|target
1FA80|yo-yo|fluctuate|toy
1FA81|kite|fly|soar
1F52B|water pistol|handgun|revolver|tool|weapon
1F3B1|pool 8 ball|8ball|billiard|eight|game
1F52E|crystal ball|fairytale|fantasy|fortune|future|magic|tool
1FA84|magic wand|magician|witch|wizard
1F3AE|video game|controller|entertainment
1F579-FE0F|joystick|videogame
1F3B0|slot machine|casino|gamble|gambling|game|slots
1F3B2|game die|dice|entertainment
1F9E9|puzzle piece|clue|interlocking|jigsaw
1F9F8|teddy bear|plaything|plush|stuffed|toy
1FA85|piñata|candy|celebrate|celebration|cinco|de|festive|mayo|party|pinada|pinata
1FAA9|mirror ball|dance|disco|glitter|party
1FA86|nesting dolls|babooshka|baboushka|babushka|matryoshka|russia
2660-FE0F|spade suit|card|game
2665-FE0F|heart suit|card|emotion|game|hearts
2666-FE0F|diamond suit|card|game
2663-FE0F|club suit|card|clubs|game
265F-FE0F|chess pawn|dupe|expendable
1F0CF|joker|game|wildcard
1F004|mahjong red dragon|game
1F3B4|flower playing cards|game|japanese
1F3AD|performing arts|actor|actress|entertainment|mask|theater|theatre|thespian
1F5BC-FE0F|framed picture|art|museum|painting
1F3A8|artist palette|artsy|arty|colorful|creative|entertainment|museum|painter|painting
1F9F5|thread|needle|sewing|spool|string
1FAA1|sewing needle|embroidery|stitches|sutures|tailoring|thread
1F9F6|yarn|ball|crochet|knit
1FAA2|knot|cord|rope|tangled|tie|twine|twist
objects
1F453|glasses|clothing|eyeglasses|eyewear
1F576-FE0F|sunglasses|dark|eyewear
1F97D|goggles|dive|eye|protection|scuba|swimming|welding
1F97C|lab coat|clothes|doctor|dr|experiment|jacket|scientist|white
1F9BA|safety vest|emergency
1F454|necktie|clothing|employed|serious|shirt
1F455|t-shirt|blue|casual|clothes|clothing|collar|dressed|shopping|tshirt|weekend
1F456|jeans|blue|casual|clothes|clothing|denim|dressed|pants|shopping|trousers|weekend
1F9E3|scarf|bundle|cold|neck|up
1F9E4|gloves|hand
1F9E5|coat|brr|bundle|cold|jacket|up
1F9E6|socks|stocking
1F457|dress|clothes|clothing|dressed|fancy|shopping
1F458|kimono|clothing|comfortable
1F97B|sari|clothing|dress
1FA71|one-piece swimsuit|bathing
1FA72|briefs|bathing|one-piece|swimsuit|underwear
1FA73|shorts|bathing|pants|swimsuit|underwear
1F459|bikini|bathing|beach|clothing|pool|suit|swim
1F45A|woman’s clothes|blouse|clothing|collar|dressed|lady|shirt|shopping
1F45B|purse|clothes|clothing|coin|dress|fancy|handbag|shopping
1F45C|handbag|clothes|clothing|dress|lady|purse|shopping
1F45D|clutch bag|clothes|clothing|dress|handbag|pouch|purse
1F6CD-FE0F|shopping bags|hotel
1F392|backpack|backpacking|bookbag|education|rucksack|satchel|school
1FA74|thong sandal|beach|flip|flop|sandals|shoe|thongs|zōri
1F45E|man’s shoe|brown|clothes|clothing|feet|foot|kick|shoes|shopping
1F45F|running shoe|athletic|clothes|clothing|fast|kick|shoes|shopping|sneaker|tennis
1F97E|hiking boot|backpacking|brown|camping|outdoors|shoe
1F97F|flat shoe|ballet|comfy|flats|slip-on|slipper
1F460|high-heeled shoe|clothes|clothing|dress|fashion|heels|shoes|shopping|stiletto|woman
1F461|woman’s sandal|clothing|shoe
1FA70|ballet shoes|dance
1F462|woman’s boot|clothes|clothing|dress|shoes|shopping
1F451|crown|clothing|family|king|medieval|queen|royalty|win
1F452|woman’s hat|clothes|clothing|garden|hats|party
1F3A9|top hat|clothes|clothing|fancy|formal|magic|tophat
1F393|graduation cap|celebration|clothing|education|hat|scholar
1F9E2|billed cap|baseball|bent|dad|hat
1FA96|military helmet|army|soldier|warrior
26D1-FE0F|rescue worker’s helmet|aid|cross|face|hat
1F4FF|prayer beads|clothing|necklace|religion
1F484|lipstick|cosmetics|date|makeup
1F48D|ring|diamond|engaged|engagement|married|romance|shiny|sparkling|wedding
1F48E|gem stone|diamond|engagement|jewel|money|romance|wedding
1F507|muted speaker|quiet|silent|sound
1F508|speaker low volume|soft|sound
1F509|speaker medium volume|sound
1F50A|speaker high volume|loud|music|sound
1F4E2|loudspeaker|address|communication|public|sound
1F4E3|megaphone|cheering|sound
1F4EF|postal horn
1F514|bell|break|church|sound
1F515|bell with slash|forbidden|mute|not|prohibited|quiet|silent|sound
1F3BC|musical score|note
1F3B5|musical note|sound
1F3B6|musical notes|sound
1F399-FE0F|studio microphone|music
1F39A-FE0F|level slider|music
1F39B-FE0F|control knobs|music
1F3A4|microphone|karaoke|music|sing|sound
1F3A7|headphone|earbud|sound
1F4FB|radio|entertainment|tbt|video
1F3B7|saxophone|instrument|music
1F3BA|trumpet|instrument|music
1FA97|accordion|concertina|instrument|music|squeezebox
1F3B8|guitar|instrument|music|strat
1F3B9|musical keyboard|instrument|piano
1F3BB|violin|instrument|music
1FA95|banjo|music|stringed
1F941|drum|drumsticks|music
1FA98|long drum|beat|conga|instrument|rhythm
1F4F1|mobile phone|cell|communication|telephone
1F4F2|mobile phone with arrow|build|call|cell|communication|receive|telephone
260E-FE0F|telephone
1F4DE|telephone receiver|communication|voip
1F4DF|pager|communication
1F4E0|fax machine|communication
1F50B|battery
1FAAB|low battery|drained|electronic|energy|power
1F50C|electric plug|electricity
1F4BB|laptop|computer|office|pc|personal
1F5A5-FE0F|desktop computer|monitor
1F5A8-FE0F|printer|computer
2328-FE0F|keyboard|computer
1F5B1-FE0F|computer mouse
1F5B2-FE0F|trackball|computer
1F4BD|computer disk|minidisk|optical
1F4BE|floppy disk|computer
1F4BF|optical disk|blu-ray|cd|computer|dvd
1F4C0|dvd|blu-ray|cd|computer|disk|optical
1F9EE|abacus|calculation|calculator
1F3A5|movie camera|bollywood|cinema|film|hollywood|record
1F39E-FE0F|film frames|cinema|movie
1F4FD-FE0F|film projector|cinema|movie|video
1F3AC|clapper board|action|movie
1F4FA|television|tv|video
1F4F7|camera|photo|selfie|snap|tbt|trip|video
1F4F8|camera with flash|video
1F4F9|video camera|camcorder|tbt
1F4FC|videocassette|old|school|tape|vcr|vhs
1F50D|magnifying glass tilted left|lab|left-pointing|science|search|tool
1F50E|magnifying glass tilted right|contact|lab|right-pointing|science|search|tool
1F56F-FE0F|candle|light
1F4A1|light bulb|comic|electric|idea
1F526|flashlight|electric|tool|torch
1F3EE|red paper lantern|bar|light|restaurant
1FA94|diya lamp|light|oil
1F4D4|notebook with decorative cover|decorated|education|school|writing
1F4D5|closed book|education
1F4D6|open book|education|fantasy|knowledge|library|novels|reading
1F4D7|green book|education|fantasy|library|reading
1F4D8|blue book|education|fantasy|library|reading
1F4D9|orange book|education|fantasy|library|reading
1F4DA|books|education|fantasy|knowledge|library|novels|reading|school|study
1F4D3|notebook
1F4D2|ledger|notebook
1F4C3|page with curl|document|paper
1F4DC|scroll|paper
1F4C4|page facing up|document|paper
1F4F0|newspaper|communication
1F5DE-FE0F|rolled-up newspaper
1F4D1|bookmark tabs|marker
1F516|bookmark
1F3F7-FE0F|label|tag
1FA99|coin|dollar|euro|gold|metal|money|rich|silver|treasure
1F4B0|money bag|bank|bet|billion|cash|cost|dollar|gold|million|moneybag|paid|paying|pot|rich|win
1F4B4|yen banknote|bill|currency|money
1F4B5|dollar banknote|bill|currency|money
1F4B6|euro banknote|100|bill|currency|money|rich
1F4B7|pound banknote|billion|cash|currency|money|pounds
1F4B8|money with wings|banknote|billion|cash|dollar|fly|million|pay
1F4B3|credit card|bank|cash|charge|money|pay
1F9FE|receipt|accounting|bookkeeping|evidence|invoice|proof
1F4B9|chart increasing with yen|bank|currency|graph|growth|market|money|rise|trend|upward
2709-FE0F|envelope|e-mail|email|letter
1F4E7|e-mail|email|letter
1F4E8|incoming envelope|delivering|e-mail|email|letter|receive|sent
1F4E9|envelope with arrow|communication|down|e-mail|email|letter|outgoing|send|sent
1F4E4|outbox tray|email|letter|sent
1F4E5|inbox tray|email|letter|receive|zero
1F4E6|package|box|communication|delivery|parcel|shipping
1F4EB|closed mailbox with raised flag|communication|postbox
1F4EA|closed mailbox with lowered flag|postbox
1F4EC|open mailbox with raised flag|postbox
1F4ED|open mailbox with lowered flag|postbox
1F4EE|postbox|mailbox
1F5F3-FE0F|ballot box with ballot
270F-FE0F|pencil
2712-FE0F|black nib|pen
1F58B-FE0F|fountain pen
1F58A-FE0F|pen|ballpoint
1F58C-FE0F|paintbrush|painting
1F58D-FE0F|crayon
1F4DD|memo|communication|media|notes|pencil
1F4BC|briefcase|office
1F4C1|file folder
1F4C2|open file folder
1F5C2-FE0F|card index dividers
1F4C5|calendar|date
1F4C6|tear-off calendar
1F5D2-FE0F|spiral notepad
1F5D3-FE0F|spiral calendar|pad
1F4C7|card index|old|rolodex|school
1F4C8|chart increasing|data|graph|growth|right|trend|upward
1F4C9|chart decreasing|data|downward|graph|negative|trend
1F4CA|bar chart|data|graph
1F4CB|clipboard|do|list|notes
1F4CC|pushpin|collage
1F4CD|round pushpin|location|map
1F4CE|paperclip
1F587-FE0F|linked paperclips
1F4CF|straight ruler|angle|math|straightedge
1F4D0|triangular ruler|math|set|slide|triangle
2702-FE0F|scissors|cutting|paper|tool
1F5C3-FE0F|card file box
1F5C4-FE0F|file cabinet|filing|paper
1F5D1-FE0F|wastebasket|can|garbage|trash
1F512|locked|closed|private
1F513|unlocked|cracked|open
1F50F|locked with pen|ink|nib|privacy
1F510|locked with key|bike|closed|secure
1F511|key|keys|major|password|unlock
1F5DD-FE0F|old key|clue|lock
1F528|hammer|home|improvement|repairs|tool
1FA93|axe|chop|hatchet|split|wood
26CF-FE0F|pick|hammer|mining|tool
2692-FE0F|hammer and pick|tool
1F6E0-FE0F|hammer and wrench|spanner|tool
1F5E1-FE0F|dagger|knife|weapon
2694-FE0F|crossed swords|weapon
1F4A3|bomb|boom|comic|dangerous|explosion|hot
1FA83|boomerang|rebound|repercussion|weapon
1F3F9|bow and arrow|archery|sagittarius|tool|weapon|zodiac
1F6E1-FE0F|shield|weapon
1FA9A|carpentry saw|carpenter|cut|lumber|tool|trim
1F527|wrench|home|improvement|spanner|tool
1FA9B|screwdriver|flathead|handy|tool
1F529|nut and bolt|home|improvement|tool
2699-FE0F|gear|cogwheel|tool
1F5DC-FE0F|clamp|compress|tool|vice
2696-FE0F|balance scale|justice|libra|scales|tool|weight|zodiac
1F9AF|white cane|accessibility|blind|probing
1F517|link|links
26D3-FE0F|chains
1FA9D|hook|catch|crook|curve|ensnare|point|selling
1F9F0|toolbox|chest|mechanic|red
1F9F2|magnet|attraction|horseshoe|magnetic|negative|positive|shape|u
1FA9C|ladder|climb|rung|step
2697-FE0F|alembic|chemistry|tool
1F9EA|test tube|chemistry|experiment|lab|science
1F9EB|petri dish|bacteria|biologist|biology|culture|lab
1F9EC|dna|biologist|evolution|genetics|life
1F52C|microscope|experiment|lab|science|tool
1F52D|telescope|contact|extraterrestrial|science|tool
1F4E1|satellite antenna|aliens|contact|dish|science
1F489|syringe|doctor|flu|medicine|needle|shot|sick|tool|vaccination
1FA78|drop of blood|bleed|donation|injury|medicine|menstruation
1F48A|pill|doctor|drugs|medicated|medicine|pills|sick|vitamin
1FA79|adhesive bandage
1FA7C|crutch|aid|cane|disability|help|hurt|injured|mobility|stick
1FA7A|stethoscope|doctor|heart|medicine
1FA7B|x-ray|bones|doctor|medical|skeleton|skull|xray
1F6AA|door|back|closet|front
1F6D7|elevator|accessibility|hoist|lift
1FA9E|mirror|makeup|reflection|reflector|speculum
1FA9F|window|air|frame|fresh|opening|transparent|view
1F6CF-FE0F|bed|hotel|sleep
1F6CB-FE0F|couch and lamp|hotel
1FA91|chair|seat|sit
1F6BD|toilet|bathroom
1FAA0|plunger|cup|force|plumber|poop|suction|toilet
1F6BF|shower|water
1F6C1|bathtub
1FAA4|mouse trap|bait|cheese|lure|mousetrap|snare
1FA92|razor|sharp|shave
1F9F4|lotion bottle|moisturizer|shampoo|sunscreen
1F9F7|safety pin|diaper|punk|rock
1F9F9|broom|cleaning|sweeping|witch
1F9FA|basket|farming|laundry|picnic
1F9FB|roll of paper|toilet|towels
1FAA3|bucket|cask|pail|vat
1F9FC|soap|bar|bathing|cleaning|lather|soapdish
1FAE7|bubbles|burp|clean|floating|pearl|soap|underwater
1FAA5|toothbrush|bathroom|clean|dental|hygiene|teeth|toiletry
1F9FD|sponge|absorbing|cleaning|porous|soak
1F9EF|fire extinguisher|quench
1F6D2|shopping cart|trolley
1F6AC|cigarette|smoking
26B0-FE0F|coffin|dead|death|vampire
1FAA6|headstone|cemetery|dead|graveyard|memorial|rip|tombstone
26B1-FE0F|funeral urn|ashes|death
1F9FF|nazar amulet|bead|blue|charm|evil-eye|talisman
1FAAC|hamsa|amulet|fatima|fortune|guide|hand|mary|miriam|palm|protection
1F5FF|moai|moyai|statue|stoneface|travel
1FAA7|placard|demonstration|notice|picket|plaque|protest|sign
1FAAA|identification card|credentials|document|license|security
symbols
1F3E7|atm sign|automated|bank|cash|money|teller
1F6AE|litter in bin sign|litterbin
1F6B0|potable water|drinking
267F|wheelchair symbol|access|handicap
1F6B9|men’s room|bathroom|lavatory|man|restroom|toilet|wc
1F6BA|women’s room|bathroom|lavatory|restroom|toilet|wc|woman
1F6BB|restroom|bathroom|lavatory|toilet|wc
1F6BC|baby symbol|changing
1F6BE|water closet|bathroom|lavatory|restroom|toilet|wc
1F6C2|passport control
1F6C3|customs|packing
1F6C4|baggage claim|arrived|bags|case|checked|journey|packing|plane|ready|travel|trip
1F6C5|left luggage|baggage|case|locker
26A0-FE0F|warning|caution
1F6B8|children crossing|pedestrian|traffic
26D4|no entry|do|fail|forbidden|not|pass|prohibited|traffic
1F6AB|prohibited|entry|forbidden|not|smoke
1F6B3|no bicycles|bike|forbidden|not|prohibited
1F6AD|no smoking|forbidden|not|prohibited|smoke
1F6AF|no littering|forbidden|not|prohibited
1F6B1|non-potable water|dry|non-drinking|prohibited
1F6B7|no pedestrians|forbidden|not|prohibited
1F4F5|no mobile phones|cell|forbidden|not|prohibited|telephone
1F51E|no one under eighteen|18|forbidden|not|prohibited|restriction|underage
2622-FE0F|radioactive|sign
2623-FE0F|biohazard|sign
2B06-FE0F|up arrow|cardinal|direction|north
2197-FE0F|up-right arrow|direction|intercardinal|northeast
27A1-FE0F|right arrow|cardinal|direction|east
2198-FE0F|down-right arrow|direction|intercardinal|southeast
2B07-FE0F|down arrow|cardinal|direction|south
2199-FE0F|down-left arrow|direction|intercardinal|southwest
2B05-FE0F|left arrow|cardinal|direction|west
2196-FE0F|up-left arrow|direction|intercardinal|northwest
2195-FE0F|up-down arrow
2194-FE0F|left-right arrow
21A9-FE0F|right arrow curving left
21AA-FE0F|left arrow curving right
2934-FE0F|right arrow curving up
2935-FE0F|right arrow curving down
1F503|clockwise vertical arrows|refresh|reload
1F504|counterclockwise arrows button|again|anticlockwise|deja|refresh|rewindershins|vu
1F519|back arrow
1F51A|end arrow
1F51B|on! arrow|mark
1F51C|soon arrow|brb|omw
1F51D|top arrow|homie|up
1F6D0|place of worship|pray|religion
269B-FE0F|atom symbol|atheist
1F549-FE0F|om|hindu|religion
2721-FE0F|star of david|jewish|judaism|religion
2638-FE0F|wheel of dharma|buddhist|religion
262F-FE0F|yin yang|difficult|lives|religion|taoist|total|yinyang
271D-FE0F|latin cross|christian|religion
2626-FE0F|orthodox cross|christian|religion
262A-FE0F|star and crescent|islam|muslim|ramadan|religion
262E-FE0F|peace symbol|healing|peaceful
1F54E|menorah|candelabrum|candlestick|hanukkah|jewish|judaism|religion
1F52F|dotted six-pointed star|fortune|jewish|judaism
2648|aries|horoscope|ram|zodiac
2649|taurus|bull|horoscope|ox|zodiac
264A|gemini|horoscope|twins|zodiac
264B|cancer|crab|horoscope|zodiac
264C|leo|horoscope|lion|zodiac
264D|virgo|horoscope|zodiac
264E|libra|balance|horoscope|justice|scales|zodiac
264F|scorpio|horoscope|scorpion|scorpius|zodiac
2650|sagittarius|archer|horoscope|zodiac
2651|capricorn|goat|horoscope|zodiac
2652|aquarius|bearer|horoscope|water|zodiac
2653|pisces|fish|horoscope|zodiac
26CE|ophiuchus|bearer|serpent|snake|zodiac
1F500|shuffle tracks button|arrow|crossed
1F501|repeat button|arrow|clockwise
1F502|repeat single button|arrow|clockwise|once
25B6-FE0F|play button|arrow|right|triangle
23E9|fast-forward button|arrow|double
23ED-FE0F|next track button|arrow|scene|triangle
23EF-FE0F|play or pause button|arrow|right|triangle
25C0-FE0F|reverse button|arrow|left|triangle
23EA|fast reverse button|arrow|double|rewind
23EE-FE0F|last track button|arrow|previous|scene|triangle
1F53C|upwards button|arrow|red
23EB|fast up button|arrow|double
1F53D|downwards button|arrow|red
23EC|fast down button|arrow|double
23F8-FE0F|pause button|bar|double|vertical
23F9-FE0F|stop button|square
23FA-FE0F|record button|circle
23CF-FE0F|eject button
1F3A6|cinema|camera|film|movie
1F505|dim button|brightness|low
1F506|bright button|brightness|light
1F4F6|antenna bars|cell|communication|mobile|signal|telephone
1F4F3|vibration mode|cell|communication|mobile|telephone
1F4F4|mobile phone off|cell|telephone
2640-FE0F|female sign|woman
2642-FE0F|male sign|man
26A7-FE0F|transgender symbol
2716-FE0F|multiply|cancel|multiplication|sign|x|×
2795|plus|+
2796|minus|-|heavy|math|sign|−
2797|divide|division|heavy|math|sign|÷
1F7F0|heavy equals sign|answer|equality|math
267E-FE0F|infinity|forever|unbounded|universal
203C-FE0F|double exclamation mark|!!|bangbang|punctuation
2049-FE0F|exclamation question mark|!?|interrobang|punctuation
2753|red question mark|?|punctuation
2754|white question mark|?|outlined|punctuation
2755|white exclamation mark|!|outlined|punctuation
2757|red exclamation mark|!|punctuation
3030-FE0F|wavy dash|punctuation
1F4B1|currency exchange|bank|money
1F4B2|heavy dollar sign|billion|cash|charge|currency|million|money|pay
2695-FE0F|medical symbol|aesculapius|medicine|staff
267B-FE0F|recycling symbol|recycle
269C-FE0F|fleur-de-lis|knights
1F531|trident emblem|anchor|poseidon|ship|tool
1F4DB|name badge
1F530|japanese symbol for beginner|chevron|green|leaf|tool|yellow
2B55|hollow red circle|heavy|large
2705|check mark button|checked|checkmark|completed|done|fixed|tick|✓
2611-FE0F|check box with check|ballot|checked|done|off|tick|✓
2714-FE0F|check mark|checked|checkmark|done|heavy|tick|✓
274C|cross mark|cancel|multiplication|multiply|x|×
274E|cross mark button|multiplication|multiply|square|x|×
27B0|curly loop
27BF|double curly loop
303D-FE0F|part alternation mark
2733-FE0F|eight-spoked asterisk|*
2734-FE0F|eight-pointed star|*
2747-FE0F|sparkle|*
00A9-FE0F|copyright
00AE-FE0F|registered
2122-FE0F|trade mark|tm|trademark
0023-FE0F-20E3|keycap: #
002A-FE0F-20E3|keycap: *
0030-FE0F-20E3|keycap: 0|zero
0031-FE0F-20E3|keycap: 1|one
0032-FE0F-20E3|keycap: 2|two
0033-FE0F-20E3|keycap: 3|three
0034-FE0F-20E3|keycap: 4|four
0035-FE0F-20E3|keycap: 5|five
0036-FE0F-20E3|keycap: 6|six
0037-FE0F-20E3|keycap: 7|seven
0038-FE0F-20E3|keycap: 8|eight
0039-FE0F-20E3|keycap: 9|nine
1F51F|keycap: 10
1F520|input latin uppercase|abcd|letters
1F521|input latin lowercase|abcd|letters
1F522|input numbers|1234
1F523|input symbols|%|&|♪|〒
1F524|input latin letters|abc|alphabet
1F170-FE0F|a button (blood type)
1F18E|ab button (blood type)
1F171-FE0F|b button (blood type)
1F191|cl button
1F192|cool button
1F193|free button
2139-FE0F|information
1F194|id button|identity
24C2-FE0F|circled m
1F195|new button
1F196|ng button
1F17E-FE0F|o button (blood type)
1F197|ok button|okay
1F17F-FE0F|p button|parking
1F198|sos button|help
1F199|up! button|mark
1F19A|vs button|versus
1F201|japanese “here” button|katakana
1F202-FE0F|japanese “service charge” button|katakana
1F237-FE0F|japanese “monthly amount” button|ideograph
1F236|japanese “not free of charge” button|ideograph
1F22F|japanese “reserved” button|ideograph
1F250|japanese “bargain” button|ideograph
1F239|japanese “discount” button|ideograph
1F21A|japanese “free of charge” button|ideograph
1F232|japanese “prohibited” button|ideograph
1F251|japanese “acceptable” button|ideograph
1F238|japanese “application” button|ideograph
1F234|japanese “passing grade” button|ideograph
1F233|japanese “vacancy” button|ideograph
3297-FE0F|japanese “congratulations” button|ideograph
3299-FE0F|japanese “secret” button|ideograph
1F23A|japanese “open for business” button|ideograph
1F235|japanese “no vacancy” button|ideograph
1F534|red circle|geometric
1F7E0|orange circle
1F7E1|yellow circle
1F7E2|green circle
1F535|blue circle|geometric
1F7E3|purple circle
1F7E4|brown circle
26AB|black circle|geometric
26AA|white circle|geometric
1F7E5|red square|card|penalty
1F7E7|orange square
1F7E8|yellow square|card|penalty
1F7E9|green square
1F7E6|blue square
1F7EA|purple square
1F7EB|brown square
2B1B|black large square|geometric
2B1C|white large square|geometric
25FC-FE0F|black medium square|geometric
25FB-FE0F|white medium square|geometric
25FE|black medium-small square|geometric
25FD|white medium-small square|geometric
25AA-FE0F|black small square|geometric
25AB-FE0F|white small square|geometric
1F536|large orange diamond|geometric
1F537|large blue diamond|geometric
1F538|small orange diamond|geometric
1F539|small blue diamond|geometric
1F53A|red triangle pointed up|geometric
1F53B|red triangle pointed down|geometric
1F4A0|diamond with a dot|comic|geometric
1F518|radio button|geometric
1F533|white square button|geometric|outlined
1F532|black square button|geometric
flags
1F3C1|chequered flag|checkered|finish|flags|game|race|racing|sport|win
1F6A9|triangular flag|construction|golf|post
1F38C|crossed flags|celebration|japanese
1F3F4|black flag|waving
1F3F3-FE0F|white flag|waving
1F3F3-FE0F-200D-1F308|rainbow flag|bisexual|gay|genderqueer|glbtq|lesbian|lgbtqia|pride|transgender
1F3F3-FE0F-200D-26A7-FE0F|transgender flag|blue|light|pink|white
1F3F4-200D-2620-FE0F|pirate flag|jolly|plunder|roger|treasure
1F1E6-1F1E8|flag: ascension island|ac
1F1E6-1F1E9|flag: andorra|ad
1F1E6-1F1EA|flag: united arab emirates|ae
1F1E6-1F1EB|flag: afghanistan
1F1E6-1F1EC|flag: antigua & barbuda
1F1E6-1F1EE|flag: anguilla|ai
1F1E6-1F1F1|flag: albania
1F1E6-1F1F2|flag: armenia|am
1F1E6-1F1F4|flag: angola|ao
1F1E6-1F1F6|flag: antarctica|aq
1F1E6-1F1F7|flag: argentina
1F1E6-1F1F8|flag: american samoa|as
1F1E6-1F1F9|flag: austria|at
1F1E6-1F1FA|flag: australia
1F1E6-1F1FC|flag: aruba|aw
1F1E6-1F1FD|flag: åland islands|ax
1F1E6-1F1FF|flag: azerbaijan
1F1E7-1F1E6|flag: bosnia & herzegovina|ba
1F1E7-1F1E7|flag: barbados|bb
1F1E7-1F1E9|flag: bangladesh|bd
1F1E7-1F1EA|flag: belgium
1F1E7-1F1EB|flag: burkina faso|bf
1F1E7-1F1EC|flag: bulgaria|bg
1F1E7-1F1ED|flag: bahrain|bh
1F1E7-1F1EE|flag: burundi|bi
1F1E7-1F1EF|flag: benin|bj
1F1E7-1F1F1|flag: st. barthélemy|bl
1F1E7-1F1F2|flag: bermuda|bm
1F1E7-1F1F3|flag: brunei|bn
1F1E7-1F1F4|flag: bolivia
1F1E7-1F1F6|flag: caribbean netherlands|bq
1F1E7-1F1F7|flag: brazil
1F1E7-1F1F8|flag: bahamas|bs
1F1E7-1F1F9|flag: bhutan|bt
1F1E7-1F1FB|flag: bouvet island|bv
1F1E7-1F1FC|flag: botswana|bw
1F1E7-1F1FE|flag: belarus|by
1F1E7-1F1FF|flag: belize|bz
1F1E8-1F1E6|flag: canada
1F1E8-1F1E8|flag: cocos (keeling) islands|cc
1F1E8-1F1E9|flag: congo - kinshasa|cd
1F1E8-1F1EB|flag: central african republic|cf
1F1E8-1F1EC|flag: congo - brazzaville|cg
1F1E8-1F1ED|flag: switzerland|ch
1F1E8-1F1EE|flag: côte d’ivoire|ci
1F1E8-1F1F0|flag: cook islands|ck
1F1E8-1F1F1|flag: chile|cl
1F1E8-1F1F2|flag: cameroon|cm
1F1E8-1F1F3|flag: china|cn
1F1E8-1F1F4|flag: colombia
1F1E8-1F1F5|flag: clipperton island|cp
1F1E8-1F1F7|flag: costa rica|cr
1F1E8-1F1FA|flag: cuba
1F1E8-1F1FB|flag: cape verde|cv
1F1E8-1F1FC|flag: curaçao|cw
1F1E8-1F1FD|flag: christmas island|cx
1F1E8-1F1FE|flag: cyprus
1F1E8-1F1FF|flag: czechia
1F1E9-1F1EA|flag: germany|de
1F1E9-1F1EC|flag: diego garcia|dg
1F1E9-1F1EF|flag: djibouti
1F1E9-1F1F0|flag: denmark|dk
1F1E9-1F1F2|flag: dominica|dm
1F1E9-1F1F4|flag: dominican republic
1F1E9-1F1FF|flag: algeria|dz
1F1EA-1F1E6|flag: ceuta & melilla|ea
1F1EA-1F1E8|flag: ecuador
1F1EA-1F1EA|flag: estonia|ee
1F1EA-1F1EC|flag: egypt
1F1EA-1F1ED|flag: western sahara|eh
1F1EA-1F1F7|flag: eritrea
1F1EA-1F1F8|flag: spain|es
1F1EA-1F1F9|flag: ethiopia
1F1EA-1F1FA|flag: european union
1F1EB-1F1EE|flag: finland
1F1EB-1F1EF|flag: fiji|fj
1F1EB-1F1F0|flag: falkland islands|fk
1F1EB-1F1F2|flag: micronesia|fm
1F1EB-1F1F4|flag: faroe islands|fo
1F1EB-1F1F7|flag: france
1F1EC-1F1E6|flag: gabon
1F1EC-1F1E7|flag: united kingdom|gb
1F1EC-1F1E9|flag: grenada|gd
1F1EC-1F1EA|flag: georgia
1F1EC-1F1EB|flag: french guiana|gf
1F1EC-1F1EC|flag: guernsey|gg
1F1EC-1F1ED|flag: ghana
1F1EC-1F1EE|flag: gibraltar
1F1EC-1F1F1|flag: greenland|gl
1F1EC-1F1F2|flag: gambia|gm
1F1EC-1F1F3|flag: guinea|gn
1F1EC-1F1F5|flag: guadeloupe|gp
1F1EC-1F1F6|flag: equatorial guinea|gq
1F1EC-1F1F7|flag: greece
1F1EC-1F1F8|flag: south georgia & south sandwich islands|gs
1F1EC-1F1F9|flag: guatemala|gt
1F1EC-1F1FA|flag: guam
1F1EC-1F1FC|flag: guinea-bissau|gw
1F1EC-1F1FE|flag: guyana|gy
1F1ED-1F1F0|flag: hong kong sar china|hk
1F1ED-1F1F2|flag: heard & mcdonald islands|hm
1F1ED-1F1F3|flag: honduras|hn
1F1ED-1F1F7|flag: croatia|hr
1F1ED-1F1F9|flag: haiti|ht
1F1ED-1F1FA|flag: hungary
1F1EE-1F1E8|flag: canary islands|ic
1F1EE-1F1E9|flag: indonesia|id
1F1EE-1F1EA|flag: ireland|ie
1F1EE-1F1F1|flag: israel|il
1F1EE-1F1F2|flag: isle of man|im
1F1EE-1F1F3|flag: india
1F1EE-1F1F4|flag: british indian ocean territory|io
1F1EE-1F1F6|flag: iraq|iq
1F1EE-1F1F7|flag: iran
1F1EE-1F1F8|flag: iceland|is
1F1EE-1F1F9|flag: italy
1F1EF-1F1EA|flag: jersey
1F1EF-1F1F2|flag: jamaica|jm
1F1EF-1F1F4|flag: jordan
1F1EF-1F1F5|flag: japan|jp
1F1F0-1F1EA|flag: kenya
1F1F0-1F1EC|flag: kyrgyzstan|kg
1F1F0-1F1ED|flag: cambodia|kh
1F1F0-1F1EE|flag: kiribati
1F1F0-1F1F2|flag: comoros|km
1F1F0-1F1F3|flag: st. kitts & nevis|kn
1F1F0-1F1F5|flag: north korea|kp
1F1F0-1F1F7|flag: south korea|kr
1F1F0-1F1FC|flag: kuwait|kw
1F1F0-1F1FE|flag: cayman islands|ky
1F1F0-1F1FF|flag: kazakhstan|kz
1F1F1-1F1E6|flag: laos
1F1F1-1F1E7|flag: lebanon|lb
1F1F1-1F1E8|flag: st. lucia|lc
1F1F1-1F1EE|flag: liechtenstein
1F1F1-1F1F0|flag: sri lanka|lk
1F1F1-1F1F7|flag: liberia|lr
1F1F1-1F1F8|flag: lesotho|ls
1F1F1-1F1F9|flag: lithuania|lt
1F1F1-1F1FA|flag: luxembourg
1F1F1-1F1FB|flag: latvia|lv
1F1F1-1F1FE|flag: libya|ly
1F1F2-1F1E6|flag: morocco|ma
1F1F2-1F1E8|flag: monaco|mc
1F1F2-1F1E9|flag: moldova|md
1F1F2-1F1EA|flag: montenegro|me
1F1F2-1F1EB|flag: st. martin|mf
1F1F2-1F1EC|flag: madagascar|mg
1F1F2-1F1ED|flag: marshall islands|mh
1F1F2-1F1F0|flag: north macedonia|mk
1F1F2-1F1F1|flag: mali|ml
1F1F2-1F1F2|flag: myanmar (burma)|mm
1F1F2-1F1F3|flag: mongolia|mn
1F1F2-1F1F4|flag: macao sar china|mo
1F1F2-1F1F5|flag: northern mariana islands|mp
1F1F2-1F1F6|flag: martinique|mq
1F1F2-1F1F7|flag: mauritania|mr
1F1F2-1F1F8|flag: montserrat|ms
1F1F2-1F1F9|flag: malta|mt
1F1F2-1F1FA|flag: mauritius|mu
1F1F2-1F1FB|flag: maldives|mv
1F1F2-1F1FC|flag: malawi|mw
1F1F2-1F1FD|flag: mexico|mx
1F1F2-1F1FE|flag: malaysia|my
1F1F2-1F1FF|flag: mozambique|mz
1F1F3-1F1E6|flag: namibia
1F1F3-1F1E8|flag: new caledonia|nc
1F1F3-1F1EA|flag: niger|ne
1F1F3-1F1EB|flag: norfolk island|nf
1F1F3-1F1EC|flag: nigeria|ng
1F1F3-1F1EE|flag: nicaragua
1F1F3-1F1F1|flag: netherlands|nl
1F1F3-1F1F4|flag: norway
1F1F3-1F1F5|flag: nepal|np
1F1F3-1F1F7|flag: nauru|nr
1F1F3-1F1FA|flag: niue|nu
1F1F3-1F1FF|flag: new zealand|nz
1F1F4-1F1F2|flag: oman
1F1F5-1F1E6|flag: panama
1F1F5-1F1EA|flag: peru
1F1F5-1F1EB|flag: french polynesia|pf
1F1F5-1F1EC|flag: papua new guinea|pg
1F1F5-1F1ED|flag: philippines
1F1F5-1F1F0|flag: pakistan|pk
1F1F5-1F1F1|flag: poland|pl
1F1F5-1F1F2|flag: st. pierre & miquelon|pm
1F1F5-1F1F3|flag: pitcairn islands|pn
1F1F5-1F1F7|flag: puerto rico|pr
1F1F5-1F1F8|flag: palestinian territories|ps
1F1F5-1F1F9|flag: portugal|pt
1F1F5-1F1FC|flag: palau|pw
1F1F5-1F1FE|flag: paraguay|py
1F1F6-1F1E6|flag: qatar
1F1F7-1F1EA|flag: réunion|re
1F1F7-1F1F4|flag: romania
1F1F7-1F1F8|flag: serbia|rs
1F1F7-1F1FA|flag: russia
1F1F7-1F1FC|flag: rwanda
1F1F8-1F1E6|flag: saudi arabia
1F1F8-1F1E7|flag: solomon islands|sb
1F1F8-1F1E8|flag: seychelles|sc
1F1F8-1F1E9|flag: sudan|sd
1F1F8-1F1EA|flag: sweden|se
1F1F8-1F1EC|flag: singapore|sg
1F1F8-1F1ED|flag: st. helena|sh
1F1F8-1F1EE|flag: slovenia|si
1F1F8-1F1EF|flag: svalbard & jan mayen|sj
1F1F8-1F1F0|flag: slovakia|sk
1F1F8-1F1F1|flag: sierra leone|sl
1F1F8-1F1F2|flag: san marino|sm
1F1F8-1F1F3|flag: senegal|sn
1F1F8-1F1F4|flag: somalia
1F1F8-1F1F7|flag: suriname|sr
1F1F8-1F1F8|flag: south sudan|ss
1F1F8-1F1F9|flag: são tomé & príncipe|st
1F1F8-1F1FB|flag: el salvador|sv
1F1F8-1F1FD|flag: sint maarten|sx
1F1F8-1F1FE|flag: syria
1F1F8-1F1FF|flag: eswatini|sz
1F1F9-1F1E6|flag: tristan da cunha
1F1F9-1F1E8|flag: turks & caicos islands|tc
1F1F9-1F1E9|flag: chad|td
1F1F9-1F1EB|flag: french southern territories|tf
1F1F9-1F1EC|flag: togo|tg
1F1F9-1F1ED|flag: thailand
1F1F9-1F1EF|flag: tajikistan|tj
1F1F9-1F1F0|flag: tokelau|tk
1F1F9-1F1F1|flag: timor-leste|tl
1F1F9-1F1F2|flag: turkmenistan|tm
1F1F9-1F1F3|flag: tunisia|tn
1F1F9-1F1F4|flag: tonga
1F1F9-1F1F7|flag: türkiye|tr
1F1F9-1F1F9|flag: trinidad & tobago|tt
1F1F9-1F1FB|flag: tuvalu|tv
1F1F9-1F1FC|flag: taiwan|tw
1F1F9-1F1FF|flag: tanzania|tz
1F1FA-1F1E6|flag: ukraine|ua
1F1FA-1F1EC|flag: uganda
1F1FA-1F1F2|flag: u.s. outlying islands|um
1F1FA-1F1F3|flag: united nations
1F1FA-1F1F8|flag: united states|us
1F1FA-1F1FE|flag: uruguay|uy
1F1FA-1F1FF|flag: uzbekistan
1F1FB-1F1E6|flag: vatican city
1F1FB-1F1E8|flag: st. vincent & grenadines|vc
1F1FB-1F1EA|flag: venezuela
1F1FB-1F1EC|flag: british virgin islands|vg
1F1FB-1F1EE|flag: u.s. virgin islands
1F1FB-1F1F3|flag: vietnam|vn
1F1FB-1F1FA|flag: vanuatu|vu
1F1FC-1F1EB|flag: wallis & futuna|wf
1F1FC-1F1F8|flag: samoa|ws
1F1FD-1F1F0|flag: kosovo|xk
1F1FE-1F1EA|flag: yemen
1F1FE-1F1F9|flag: mayotte|yt
1F1FF-1F1E6|flag: south africa|za
1F1FF-1F1F2|flag: zambia|zm
1F1FF-1F1FC|flag: zimbabwe|zw
1F3F4-E0067-E0062-E0065-E006E-E0067-E007F|flag: england|gbeng
1F3F4-E0067-E0062-E0073-E0063-E0074-E007F|flag: scotland|gbsct
1F3F4-E0067-E0062-E0077-E006C-E0073-E007F|flag: wales|gbwls`;
