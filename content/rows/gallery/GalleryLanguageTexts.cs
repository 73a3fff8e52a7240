namespace Tessaroon.Rows;

/// <summary>The one page that is written in all twelve languages, so that every script and column can be seen at work.</summary>
internal sealed class GalleryLanguageTexts : RowSet
{
    protected override void Write()
    {
        Add(new ConfKey(
            "gallery_language_title", English: "Languages", German: "Sprachen", French: "Langues", Italian: "Lingue", Spanish: "Idiomas",
            Portuguese: "Idiomas", Polish: "Języki", Russian: "Языки", Chinese: "语言", TraditionalChinese: "語言", Japanese: "言語",
            Korean: "언어"));
        Add(new ConfKey(
            "gallery_language_greeting", English: "Good morning!", German: "Guten Morgen!", French: "Bonjour !", Italian: "Buongiorno!",
            Spanish: "¡Buenos días!", Portuguese: "Bom dia!", Polish: "Dzień dobry!", Russian: "Доброе утро!", Chinese: "早上好！",
            TraditionalChinese: "早安！", Japanese: "おはよう！", Korean: "좋은 아침이에요!"));
        Add(new ConfKey(
            "gallery_language_story",
            English: "The long night is over. The baker is awake, and the whole city smells of fresh bread.",
            German: "Die lange Nacht ist vorbei. Der Bäcker ist wach, und die ganze Stadt duftet nach frischem Brot.",
            French: "La longue nuit est finie. Le boulanger est réveillé et toute la ville sent le pain frais.",
            Italian: "La lunga notte è finita. Il fornaio è sveglio e tutta la città profuma di pane fresco.",
            Spanish: "La larga noche terminó. El panadero está despierto y toda la ciudad huele a pan recién hecho.",
            Portuguese: "A longa noite acabou. O padeiro acordou e a cidade inteira cheira a pão fresco.",
            Polish: "Długa noc minęła. Piekarz już nie śpi, a całe miasto pachnie świeżym chlebem.",
            Russian: "Долгая ночь позади. Пекарь проснулся, и весь город пахнет свежим хлебом.",
            Chinese: "漫长的黑夜结束了。面包师已经醒来，整座城市都飘着新鲜面包的香味。",
            TraditionalChinese: "漫長的黑夜結束了。麵包師已經醒來，整座城市都飄著新鮮麵包的香味。",
            Japanese: "長い夜が明けました。パン屋さんが目を覚まし、町じゅうに焼きたてのパンの香りが広がります。",
            Korean: "긴 밤이 끝났어요. 제빵사가 일어났고, 온 도시에 갓 구운 빵 냄새가 가득해요."));
        Add(new ConfKey(
            "gallery_language_gift", English: Gift("Your gift:"), German: Gift("Dein Geschenk:"), French: Gift("Ton cadeau :"),
            Italian: Gift("Il tuo regalo:"), Spanish: Gift("Tu regalo:"), Portuguese: Gift("Seu presente:"), Polish: Gift("Twój prezent:"),
            Russian: Gift("Твой подарок:"), Chinese: Gift("你的礼物："), TraditionalChinese: Gift("你的禮物："), Japanese: Gift("贈り物："),
            Korean: Gift("선물:")));
        Add(new ConfKey(
            "gallery_language_later", English: "Later", German: "Später", French: "Plus tard", Italian: "Più tardi", Spanish: "Más tarde",
            Portuguese: "Mais tarde", Polish: "Później", Russian: "Позже", Chinese: "稍后", TraditionalChinese: "稍後", Japanese: "あとで",
            Korean: "나중에"));
        Add(new ConfKey(
            "gallery_language_claim", English: "Claim", German: "Abholen", French: "Récupérer", Italian: "Ritira", Spanish: "Recoger",
            Portuguese: "Resgatar", Polish: "Odbierz", Russian: "Забрать", Chinese: "领取", TraditionalChinese: "領取", Japanese: "受け取る",
            Korean: "받기"));
    }

    private static string Gift(string words) => words + " <sprite=icons/Food> <b>{0}</b>";
}
