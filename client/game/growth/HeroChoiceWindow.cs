namespace Tessaroon.Client;

/// <summary>A <see cref="FeedingWindow{TMaterial, TCell}"/> whose materials are heroes, in the order that the player has chosen.</summary>
public abstract class HeroChoiceWindow : FeedingWindow<HeroData, HeroItem_New>
{
    [Child("Window/Sort")] private readonly HeroOrderMenu orders = null!;

    private bool isStale;

    public override bool IsFullScreen => true;

    protected override string CellTemplate => HeroItem_New.Template;

    /// <summary>Tells the cards who cannot be chosen.</summary>
    protected abstract OpenHeroInfoType Context { get; }

    protected HeroListSortType Order => orders.Order;

    protected override long IdOf(HeroData material) => material.ID;

    protected override bool CanBeUsed(HeroData material) =>
        HeroCardRules.StateOf(material, new(Context, ShowsTeam: true, int.MaxValue, 0, HeroUseType.NONE)).Reason is null;

    protected override void Fill(HeroItem_New cell, HeroData material, bool isChosen, Action<HeroData> tapped)
    {
        cell.IniUI(material, Context, showteam: true, action: hero => tapped(hero!));
        cell.ShowEffect(isChosen);
    }

    protected override string NameOf(HeroData material) => material.Name;

    protected static bool IsAtWar(HeroData hero) =>
        EditTeamNewModel.Instance.IsInAllianceWarDefTeam(hero.ID, checkAllianceWarStage: false);

    protected override void OnInit()
    {
        base.OnInit();
        orders.Chosen = order =>
        {
            CommonUtil.SetHeroListSortType(order);
            Begin();
        };
    }

    protected override void OnOpen()
    {
        isStale = false;
        orders.Show(CommonUtil.GetHeroListSortType());
        base.OnOpen();
        HeroModel.Instance.OnUpdate += refreshUI;
        HeroModel.Instance.OnNumberChange += refreshUI;
    }

    protected override void OnClose()
    {
        base.OnClose();
        HeroModel.Instance.OnUpdate -= refreshUI;
        HeroModel.Instance.OnNumberChange -= refreshUI;
    }

    /// <summary>One message may change many heroes; they are listed once, afterwards.</summary>
    private void refreshUI<T>(T change)
    {
        if (isStale) return;
        isStale = true;
        MainThread.Post(WhileOpen, () =>
        {
            isStale = false;
            ShowTarget();
            Refill();
        });
    }
}
