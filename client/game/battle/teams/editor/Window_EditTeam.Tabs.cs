namespace Tessaroon.Client;

// Which team is shown, which one defends, and buying one more.
public partial class Window_EditTeam
{
    private const int OverTheEditor = 3;

    [Child("Window/Teams")] private readonly SceneObject tabRow = null!;
    [Child("Window/Teams/Viewport/Content/Numbers")] private readonly Toggle[] tabs = null!;
    [Child("Window/Teams/Viewport/Content/Numbers/*/Shield")] private readonly SceneObject[] shields = null!;
    [Child("Window/Teams/Viewport/Content/Buy")] private readonly GameButton buy = null!;
    [Child("Window/Defence")] private readonly Toggle defends = null!;

    private static int DefenceId => Teams.TempDefendTeamId > 0 ? Teams.TempDefendTeamId : Teams.DefendTeamId;

    private static ConfShop? TeamOnSale => ApplicationModel.Instance is { TeamShopSwitch: true, TeamAddSwitch: true }
        ? ConfShop.array.Find(goods => goods is { typeId: (int)GoodsKind.Team, sell: not 0 } && !GoodsOffer.Of(goods).IsStopped)
        : null;

    private void ConnectTabs()
    {
        foreach (var (index, tab) in tabs.Index()) tab.Chosen += () => Choose(Teams.normalTeamList[index]);
        buy.Clicked += OfferTeam;
        defends.Changed += _ => MakeDefence();
    }

    private void ShowTabs()
    {
        tabRow.Active = IsNormal;
        buy.SceneObject.Active = TeamOnSale is not null;
        foreach (var (index, tab) in tabs.Index())
        {
            var teamId = Teams.normalTeamList.ElementAtOrDefault(index);
            tab.SceneObject.Active = teamId > 0;
            shields[index].Active = teamId == DefenceId;
            if (teamId == TeamId) tab.SetSilently(true);
        }

        defends.SceneObject.Active = IsNormal && offer is not { FoeElements.Count: > 0 };
        defends.SetSilently(TeamId == DefenceId);
    }

    /// <summary>With bought teams the row is longer than its view.</summary>
    private void ScrollToTab() => tabRow.Get<ScrollView>()!.HorizontalPosition =
        Math.Max(Teams.normalTeamList.IndexOf(TeamId), 0) / (tabs.Length - 1f);

    /// <summary>One team always defends, so the mark can only be moved.</summary>
    private void MakeDefence()
    {
        if (TeamId == DefenceId) TipManager.Instance.ShowErrorTip("team_one_defends");
        else if (Team.TeamHeroIsEmpty()) TipManager.Instance.ShowErrorTip("refusal_team_empty");
        else Teams.TempDefendTeamId = TeamId == Teams.DefendTeamId ? -1 : TeamId;
        ShowTabs();
    }

    private void OfferTeam()
    {
        if (TeamOnSale is not { } goods) return;
        var sale = GoodsOffer.Of(goods);
        var question = new Window_BuyResItemScript.Param(
            IconType.Shop, goods.shopImage, goods.shopName, GameText.Of(goods.shopDesc), sale.Now, sale.After, sale.Price,
            TokenNames.Gem, EnoughAction: () => Save(Buy), NotEnoughAction: () => Save(() => GemShop.OfferGems(GoToGems)));
        WindowManager.ShowWindow(WindowType.Window_BuyResItem, question, windowLevel: OverTheEditor);

        // The new team comes with an update, and that drops what is not saved.
        void Buy() => ShopModel.Instance.CSBuyShopItem(goods.sn, IconType.Shop, goods.shopImage, 1, 1, sale.Price);

        void GoToGems() => WindowMemoryManager.ShowWindow(
            Id, ComesBackWith, WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems));
    }
}
