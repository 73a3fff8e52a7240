namespace Tessaroon.Client.Tests;

public sealed class MailWindowTests() : ShellTest(new MadeUpPlayer())
{
    private const string Buttons = "Image_Bg/Rect_Button/";

    [Theory]
    [InlineData(" https://a.example/?u={0}&x={1 ", "", "https://a.example/?u=a%26b&x={1")]
    [InlineData("", "https://a.example/new", "https://a.example/new")]
    [InlineData("https://a.example/more", "https://a.example/new", "https://a.example/more")]
    [InlineData("file:///etc/passwd", "", null)]
    [InlineData("javascript:alert(1)", "", null)]
    [InlineData("", "", null)]
    public void The_main_button_opens_the_web_address_of_a_letter_and_nothing_else(string url, string updateUrl, string? expected)
    {
        PlayerModel.Instance.SetUid("a&b");
        EmailReader.Show(new() { State = (int)MailState.Read, Url = url, UpdateUrl = updateUrl, MailSubType = 4 });

        Hand.Tap(Await(WindowType.Window_NormalEmail).Find(Buttons + "GameButton_OK")!);

        Assert.Equal(expected, OpenedPages.SingleOrDefault()?.OriginalString);
        Assert.Equal(url + updateUrl != "", WindowManager.IsOpen(WindowType.Window_NormalEmail));
        Assert.Empty(Sent);
    }

    [Fact]
    public void The_first_letter_is_read_without_scrolling()
    {
        EmailReader.Show(new() { State = (int)MailState.Read, Content = LanguageManager.Instance.GetLanguageText("letter_neighbours") });

        var text = Await(WindowType.Window_NormalEmail).Find<ScrollView>("Image_Bg/Rect_Info/ScrollView")!;
        Assert.True(text.Content!.Height <= text.Transform.Height);
    }

    [Fact]
    public void A_sub_account_without_the_right_deletes_no_letter_with_presents_either()
    {
        PlayerModel.Instance.SetSubAccount(true);
        List<DIntList> presents = [new() { value = { 1, 1, 5 } }, new() { value = { 3 } }];
        EmailReader.Show(new() { State = (int)MailState.Read, IsGetReward = true, Reward = presents });

        Hand.Tap(Await(WindowType.Window_AwardEmail).Find(Buttons + "GameButton_Delete")!);

        Assert.Empty(Sent);
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("https://a.example", true)]
    public void The_links_have_a_tab_only_if_one_leads_somewhere(string link, bool isShown)
    {
        ConfGameSocial.array[^1].link = link;
        Assert.Equal(isShown, Open(WindowType.Window_Email).Find("Rect_Top/Toggle_Group/Toggle_Social")!.Active);
    }

    [Fact]
    public void A_hero_in_a_letter_shows_the_level_and_rank_that_he_comes_with()
    {
        EmailReader.Show(new() { State = (int)MailState.Read, Reward = [new() { value = { (uint)RootType.HERO, HeroIds.Maud, 1, 10, 2 } }] });
        Host.StepSeconds(1);
        Hand.Tap(Await(WindowType.Window_AwardEmail).GetBelow<HeroOrTroopForBattleResult>()!.SceneObject);

        Await(WindowType.WINDOW_HEROINFO);
        var hero = ((Window_HeroInfoScript.Param)WindowManager.GetWindowData(WindowType.WINDOW_HEROINFO)!.Data!).HeroData;
        Assert.Equal((10, 2), (hero.HeroLevel, hero.Rank));
    }

    [Fact]
    public void The_second_page_of_the_mailbox_adds_to_the_first()
    {
        var handler = new SCMailHandler();
        handler.OnSCGainMailMessage(new() { page = 1, mailMessage = [MadeUpMail.Letter(1, "New", "")] });
        handler.OnSCGainMailMessage(new() { page = 2, mailMessage = [MadeUpMail.Letter(9, "Old", "")] });
        Assert.Equal(2, EmailModel.Instance.Length);

        handler.OnSCGainMailMessage(new() { page = 1, mailMessage = [MadeUpMail.Letter(1, "New", "")] });
        Assert.Equal(1, EmailModel.Instance.Length);
    }

    [Fact]
    public void A_letter_that_comes_twice_counts_once_and_a_deletion_leaves_a_long_list_where_it_is()
    {
        var mailbox = EmailModel.Instance;
        mailbox.LoadMails([.. Enumerable.Range(1, 40).Select(hours => MadeUpMail.Letter(hours, $"No. {hours}", ""))]);
        mailbox.AddMails([MadeUpMail.Letter(1, "Again", "")]);
        Assert.Equal(40, RedDotManager.Instance.GetPoint(RedDotType.Email));

        var list = Open(WindowType.Window_Email).GetBelow<ScrollViewLoop>()!;
        list.ChangePosition(20 * 263);
        Host.StepSeconds(0.1f);
        var before = TopTitle();

        mailbox.SCModifyMailStateMessage(new() { resultCode = 1, mailId = "24", state = (int)MailState.Deleted });
        Host.StepSeconds(0.1f);

        Assert.NotEqual("No. 1", before);
        Assert.Equal(before, TopTitle());
        Assert.DoesNotContain(list.SceneObject.GetAllBelow<Text>(), text => text.Value == "No. 24");

        string TopTitle() => list.SceneObject.GetBelow<EmailItemScript>()!.Text_Title.Value;
    }
}
