namespace Tessaroon.Client;

/// <summary>A hero's tree of talents, below his class and the goods that talents cost.</summary>
[Window(WindowType.Window_Talent, "Window_Talent/Window_Talent")]
public sealed class Window_Talent : UIWindow
{
    [Child("Window/Close")] private readonly GameButton mCloseBtn = null!;
    [Child("Window/ResourceGroup")] private readonly StockCounter[] stocks = null!;
    [Child("Window/ResourceGroup/GameButton_Gem")] private readonly StockCounter sunCoins = null!;
    [Child("Window/Rect_Info/HeroItem")] private readonly RaidsHeroItemInfoScript heroItem = null!;
    [Child("Window/Rect_Info/TalentIcon")] private readonly Image Image_TalentIcon = null!;
    [Child("Window/Rect_Info/Text_Name")] private readonly Text Text_TalentName1 = null!;
    [Child("Window/Rect_Info/Text_Desc")] private readonly Text Text_TalentDesc = null!;
    [Child("Window/Rect_Info/GameButton_TalentItem")] private readonly GameButton GameButton_TalentItem = null!;
    [Child("Window/Rect_Info/GameButton_TalentItem/Icon")] private readonly Image Image_TalentItemIcon = null!;
    [Child("Window/Rect_Info/GameButton_TalentItem/Amount")] private readonly Text Text_TalentItemCount = null!;
    [Child("Window/Rect_Info/GameButton_Reset")] private readonly GameButton GameButton_Reset = null!;
    [Child("Window/Night/Room/ScrollView/Viewport/Content")] private readonly SceneObject content = null!;

    private TalentTreeLogic treeLogic = null!;
    private HeroData hero = new();

    public override bool IsFullScreen => true;

    public override void OnBack() => OnCloseUI();

    public void OnCloseUI()
    {
        WindowMemoryManager.HideWindow(Id);
        if (!((Param)Data!).IsFromHero || HeroModel.Instance.Find(hero.ID) is not { } shown) return;
        HeroModel.OpenWindowHeroInfo(shown, OpenHeroInfoType.FromHeroList);
    }

    protected override void OnInit()
    {
        treeLogic = new(content);
        mCloseBtn.Clicked += OnCloseUI;
        GameButton_TalentItem.Clicked += () =>
            TipManager.Instance.ShowTalentItemTip(GameButton_TalentItem.Transform.WorldPosition - Vector2.UnitY);
        GameButton_Reset.Clicked += ClickReset;
        GameButton_Reset.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("refusal_no_talents");
    }

    protected override void OnData()
    {
        hero = ((Param)Data!).heroData;
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Begin();
        ChapterMissionModel.Instance.CSViewHeroTalent();
        AddRefreshNotify();
        Listen(ApplicationCMD.AddTalentRefreshNotify, AddRefreshNotify);
        Listen(ApplicationCMD.RemoveTalentRefreshNotify, RefreshShow);
    }

    protected override void OnClose()
    {
        base.OnClose();
        TipManager.Instance.HideTalentInfoTip();
        treeLogic.OnClose();
    }

    private void Begin()
    {
        treeLogic.OnOpen(hero);
        SetInfo();
    }

    private void AddRefreshNotify()
    {
        var bus = NotificationManager.Instance;
        bus.Remove(ApplicationCMD.REFRESH_TOKEN, refreshUI);
        bus.Remove(ApplicationCMD.TalentWindowRefresh, RefreshShow);
        Listen(ApplicationCMD.REFRESH_TOKEN, refreshUI);
        Listen(ApplicationCMD.TalentWindowRefresh, RefreshShow);
    }

    private void RefreshShow()
    {
        if (HeroModel.Instance.Find(hero.ID) is not { } fresh)
        {
            OnCloseUI();
            return;
        }

        hero = fresh;
        treeLogic.RefreshShow(hero);
        SetInfo();
    }

    private void SetInfo()
    {
        heroItem.IniUI(hero, OpenHeroInfoType.None, OpenHeroInfoFrom.Own, () => HeroModel.OpenWindowHeroInfo(hero, OpenHeroInfoType.None));
        GameButton_Reset.SetButtonEnable(hero.DContractHero.talents.Count > 0);
        refreshUI();
        if (hero.ConfClass is not { } row) return;
        Image_TalentIcon.SetSprite(IconType.Talent, row.icon);
        Text_TalentName1.SetI18N(row.name);
        Text_TalentDesc.SetI18N(row.description);
        Image_TalentItemIcon.SetSprite(IconType.Item, ConfItem.Get(row.classItemId)?.icon);
        Text_TalentItemCount.Value = NumHelper.ToNumberString(ItemModel.Instance.GetItemNumber(row.classItemId));
    }

    private void refreshUI()
    {
        Array.ForEach(stocks, stock => stock.Refresh());
        sunCoins.SceneObject.Active = !string.IsNullOrEmpty(PlayerModel.Instance.UserEmail);
        sunCoins.Amount.Value = $"{PlayerModel.Instance.ShowQorb}";
    }

    private void ClickReset()
    {
        var question = new Window_TalentReset.Param(hero.ID, hero.DContractHero.talents, (Param)Data! with { heroData = hero });
        WindowManager.ShowWindow(WindowType.Window_TalentReset, question);
        treeLogic.HideEffect();
    }

    /// <param name="IsFromHero">Whether closing it shows the hero again, above the list.</param>
    public record struct Param(HeroData heroData, bool IsFromHero = false);
}
