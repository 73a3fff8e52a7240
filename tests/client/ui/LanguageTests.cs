namespace Tessaroon.Client.Tests;

public class LanguageTests : WidgetTest
{
    private const string Claim = "gallery_language_claim";

    private static LanguageManager Texts => LanguageManager.Instance;

    [Theory]
    [InlineData(null, null)]
    [InlineData("", null)]
    [InlineData("no such key {0}", "no such key {0}")]
    [InlineData("count", "5 loaves")]
    [InlineData("blank", "")]
    public void A_key_gives_its_text_with_the_arguments(string? key, string? expected)
    {
        ConfKey.Table.Fill([new ConfKey { sn = "count", English = "{0} loaves" }, new ConfKey { sn = "blank", German = "leer" }]);

        Assert.Equal(expected, Texts.GetLanguageText(key, 5));
    }

    [Fact]
    public void Braces_stay_without_arguments_and_a_missing_argument_is_logged()
    {
        ConfKey.Table.Fill([new ConfKey { sn = "two", English = "{1}" }]);

        Assert.Equal("{1}", Texts.GetLanguageText("two"));
        Assert.Null(Texts.GetLanguageText("two", 5));
        Assert.Contains("key表 文本twoError:", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void The_first_look_up_takes_the_language_of_the_last_run()
    {
        Settings.Set("SaveLanguageType", "de");
        Singleton<PlayerModel>.Clear();

        Assert.Equal("Abholen", Texts.GetLanguageText(Claim));
    }

    [Fact]
    public void Each_of_the_twelve_languages_reads_its_own_column()
    {
        var row = ConfKey.Get(Claim)!;
        Assert.Equal(12, ConfGameLanguage.array.Count);
        foreach (var language in ConfGameLanguage.array)
        {
            PlayerModel.Instance.SetLanguageSetting(language.serverId);
            Assert.Equal(typeof(ConfKey).GetField(language.sn)!.GetValue(row), Texts.GetLanguageText(Claim));
        }
    }

    [Theory]
    [InlineData($"<Text>@{Claim}</Text>")]
    [InlineData($"<Button>@{Claim}</Button>")]
    [InlineData($"<Window title='@{Claim}'/>")]
    [InlineData($"<InputField hint='@{Claim}'/>")]
    [InlineData($"<Text with='LanguageRichText'>@{Claim}</Text>")]
    public void A_keyed_text_follows_the_language_also_while_hidden(string xml)
    {
        var text = Show<LanguageText>(xml).Get<Text>()!;
        Assert.Equal("Claim", text.Value);
        text.SceneObject.Active = false;

        PlayerModel.Instance.SetLanguageSetting("ru");
        Host.Step();

        Assert.Equal("Забрать", text.Value);
    }

    [Fact]
    public void An_unknown_key_in_a_template_is_named_in_the_log()
    {
        Show<LanguageText>($"<Object><Text>@{Claim}</Text><Text name='Hint'>@nosuchkey</Text></Object>");

        Assert.Contains("nosuchkey", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData("en", 0)]
    [InlineData("zh", 20)]
    [InlineData("zh-TW", 0)]
    public void Lines_are_never_closer_than_the_font_sets_them(string language, float spacing)
    {
        PlayerModel.Instance.SetLanguageSetting(language);

        Assert.Equal(spacing, Show<Text>("<Text with='LanguageRichTextLineSpacing'/>").LineSpacing);
    }

    [Fact]
    public void Every_key_in_a_template_is_a_text()
    {
        var keys = EverySceneTests.Templates.Cast<object[]>().Select(row => (string)row[0])
            .SelectMany(path => ResourcesManager.instance.Load<SceneObject>(path)!.GetAllBelow<LanguageText>(inactiveToo: true)
                .Select(text => (Path: path, Key: text.LanguageListID)))
            .ToList();

        Assert.Contains(keys, each => each.Key == Claim);
        Assert.Empty(keys.Where(each => each.Key != "" && ConfKey.Get(each.Key) is null).Select(each => $"{each.Path}: {each.Key}"));
    }
}
