namespace Tessaroon.Client;

/// <summary>Puts a hero in charge of a farm, a mine or a camp, and says what that brings.</summary>
[Window(WindowType.Window_HeroAppointTrainNFT, "Window_Hero/Window_HeroAppointTrainNFT", Level = 9, Modal = true)]
public sealed class Window_HeroAppointTrainNFT : UIWindow
{
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Post/Leader")] private readonly HeroItem_NewNFT leader = null!;
    [Child("Window/Post/Who")] private readonly Text who = null!;
    [Child("Window/Post/Gain")] private readonly Text gain = null!;
    [Child("Window/Post/Rule")] private readonly Text rule = null!;
    [Child("Window/Grid")] private readonly HeroGrid grid = null!;

    private Action<HeroData?> tapped = null!;
    private Param param;

    private HomeBuildingData? Building => HomeModel.Instance.GetBuildingByBId(param.BuildingId);

    private bool IsCamp => param.Post == OpenHeroInfoType.FromAppointTrain;

    private OpenHeroInfoType HoldContext => param.Post switch
    {
        OpenHeroInfoType.FromAppointTrain => OpenHeroInfoType.FromAppointTrainHold,
        OpenHeroInfoType.FromAppointMine => OpenHeroInfoType.FromAppointMineHold,
        _ => OpenHeroInfoType.FromAppointFarmHold,
    };

    protected override void OnInit()
    {
        tapped = Appoint;
        close.Clicked += Close;
        leader.ShowsCaption = false;
    }

    protected override void OnData()
    {
        param = Data is Param given ? given : default;
        if (IsOpen) Fill();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.OnSCAppointHero, Refresh);
        Listen(ApplicationCMD.OnSCRelieveHero, Refresh);
        Listen(ApplicationCMD.On_Refrsh_Appoint_Board, Refresh);
        Listen(ApplicationCMD.CONVERT_SUCESS_DEL, CloseWithBuilding);
        Fill();
    }

    private void CloseWithBuilding()
    {
        if (Building is null) Close();
    }

    private static int Percent(int tenThousandths) => tenThousandths / 100;

    /// <summary>Not for this window's own post: that he leads it stands above, and he may just have been chosen.</summary>
    private void SayPost(HeroData hero)
    {
        if (HomeModel.Instance.GetBuildings().Find(building => building.heroId == hero.ID) is not { } post || post == Building) return;
        TipManager.Instance.ShowErrorTip(GameText.Of("appoint_has_post", hero.Name, post.name), isKey: false);
    }

    /// <summary>Only stars count at a post, so they go before power.</summary>
    private void Fill()
    {
        var heroes = HeroModel.Instance.All.OrderBy(hero => hero.IsAppointed()).ThenByDescending(hero => hero.ConfContract.star);
        grid.Show([.. heroes.ThenBy(HeroListSortType.Power)], (card, hero) =>
        {
            card.IniUI(hero, param.Post, action: tapped);
            card.ClickBlockedAction = SayPost;
        });
        ShowPost();
    }

    private void Refresh()
    {
        grid.Refresh();
        ShowPost();
    }

    private void ShowPost()
    {
        if (Building is not { config: { } row } building) return;
        var hero = HeroModel.Instance.Find(building.heroId);
        var function = hero is null ? null : Production.InCharge(hero.ConfContract, ConfHeroFunction.array);
        var output = Production.Of(row);
        var product = GameText.Of(ConfGameResource.Get(output.Resource)?.name);
        title.SetI18N("appoint_title", building.name);
        leader.IniUI(hero, HoldContext);
        leader.SetBuildingId(building.buildingId);
        who.SetI18N(hero is null ? "appoint_nobody" : "appoint_leads", hero?.Name);
        gain.Colour = hero is null ? rule.Colour : gain.Style.Colour;
        rule.SetI18N(IsCamp ? "appoint_rule_camp" : "appoint_rule_yield");
        switch (IsCamp, function)
        {
            case (true, null):
                gain.SetI18N("appoint_no_class");
                break;
            case (true, _):
                gain.SetI18N("appoint_gain_camp", Percent(function.costFood), function.saveSecond);
                break;
            case (false, null):
                gain.SetI18N("appoint_plain_yield", product, NumHelper.ToNumberString(output.PerHour));
                break;
            default:
                var raised = NumHelper.ToNumberString(output.With(function).PerHour);
                gain.SetI18N("appoint_gain_yield", product, raised, Percent(function.makeFood));
                break;
        }
    }

    private void Appoint(HeroData? hero)
    {
        if (hero is not null) Net.Send(new CSAppointHero { buildingId = param.BuildingId, heroId = hero.ID }, isWait: true);
    }

    /// <param name="Post">The context of the cards: farm, mine or camp.</param>
    public record struct Param(int BuildingId, OpenHeroInfoType Post);
}
