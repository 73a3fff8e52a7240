namespace Tessaroon.Client;

/// <summary>Tells what a talent does and what it takes, and carries the button that learns it.</summary>
public sealed class TalentInfoTipsScript : TipBubble
{
    private const string Met = "#ADFF31", Unmet = "#FF8F85", Greyed = "#A9ADC2";

    [Child("Title")] private readonly Text talentTitleText = null!;
    [Child("Description")] private readonly Text talentDescText = null!;
    [Child("Notice")] private readonly Text talentLimitText = null!;
    [Child("Required")] private readonly SceneObject requiredTf = null!;
    [Child("Required")] private readonly SceneObject[] demandRows = null!;
    [Child("Required/*/Title")] private readonly Text[] demandTitles = null!;
    [Child("Required/*/Numbers")] private readonly Text[] demandNumbers = null!;
    [Child("CostGroup")] private readonly SceneObject CostGroup = null!;
    [Child("CostGroup")] private readonly PriceTag[] costs = null!;
    [Child("Learn")] private readonly GameButton learnBtn = null!;

    private ConfTalentGrid cell = null!;
    private TalentTreeLogic? talentTreeLogic;
    private HeroData heroData = new();

    private static PlayerModel Player => PlayerModel.Instance;

    private Demand OfRank => new(
        "UI_Window_talentgrid_info_require_ascension", "UI_Window_talentgrid_ascension_leak_msg", heroData.Rank, cell.reqAscention);

    private Demand OfLevel => new(
        "UI_Window_talentgrid_info_require_level", "UI_Window_talentgrid_level_leak_msg", heroData.HeroLevel, cell.reqLevel);

    private Demand OfSkill => new(
        "UI_Window_talentgrid_info_require_skill_level", "UI_Window_talentgrid_skilllevel_leak_msg",
        heroData.DContractHero.skillLevel, cell.reqSpeicalSkillLevel);

    private bool HasBooks => ItemModel.Instance.GetItemNumber(cell.reqItemId) >= cell.reqItemCount;
    private bool HasBread => Player.Food >= cell.reqResCount1;
    private bool HasIron => Player.Mineral >= cell.reqResCount2;
    private bool HasCoins => Player.Qorb >= Player.RealConfigQorb(cell.qorb);

    public void OnOpen(
        Vector2 point, ConfTalentGrid confTalentGrid, TalentTreeLogic tree, bool isActive, bool mutexIsActive, bool preIsActive)
    {
        OnClose();
        cell = confTalentGrid;
        talentTreeLogic = tree;
        heroData = tree.HeroData!;
        var talent = ConfTalent.Get(cell.relatedTalentId);
        Write(talentTitleText, LanguageManager.Instance.GetLanguageText(talent?.name));
        Write(talentDescText, LanguageManager.Instance.GetLanguageText(talent?.description));

        var isLimited = tree.IsLimitedTalent(cell.sn);
        var isShut = !isActive && (mutexIsActive || !preIsActive);
        string? notice = null;
        if (isLimited) notice = "talent_rests";
        else if (tree.IsBeyondHero(cell)) notice = "talent_beyond_hero";
        else if (isShut) notice = mutexIsActive ? "talent_excluded" : "talent_not_reached";
        else if (!isActive && cell.column != 0) notice = "talent_one_of_two";
        Write(talentLimitText, notice is null ? null : GameText.Of(notice, heroData.ConfContract.maxTitle));
        requiredTf.Active = !isActive || isLimited;
        CostGroup.Active = !isActive;
        learnBtn.SceneObject.Active = !isActive && !isShut;
        SetCondition(isShut);
        tree.SelectTalentItem(cell.sn, true);
        PopUpAtWorld(point);
    }

    public void OnClose()
    {
        talentTreeLogic?.SelectTalentItem(cell.sn, false);
        talentTreeLogic = null;
    }

    public void ClickLearn()
    {
        if (Array.Find([OfLevel, OfRank, OfSkill], demand => !demand.IsMet) is { } lack)
        {
            TipManager.Instance.ShowErrorTip(GameText.Of(lack.LackKey, lack.Needs), isKey: false);
        }
        else if (!HasBooks || !HasBread || !HasIron || !HasCoins)
        {
            SayWhatIsMissing();
            TipManager.Instance.HideTalentInfoTip();
        }
        else if (!TalentModel.Instance.TalentCloseTip())
        {
            Net.Send(new CSLearnTalent { heroId = heroData.ID, talentSN = cell.sn }, isWait: true);
        }
    }

    [Uncalled]
    public void CSExchangeFuncBuyFood() => HeroGrowthModel.Exchange(ExchangeKind.LearnTalentShortOfBoth, heroData.ID, cell.sn);

    [Uncalled]
    public void CSExchangeFunc() => HeroGrowthModel.Exchange(ExchangeKind.LearnTalent, heroData.ID, cell.sn);

    [Uncalled]
    public void CloseShopCallback() => WindowManager.ShowWindow(WindowType.Window_Talent, new Window_Talent.Param(heroData));

    protected override void OnAwake()
    {
        base.OnAwake();
        learnBtn.Clicked += ClickLearn;
    }

    private static void Tell(string titleKey, string textKey) =>
        Window_TwiceNotarizeScript.Tell(GameText.Of(titleKey), GameText.Of(textKey));

    private void SayWhatIsMissing()
    {
        if (!HasBooks) Tell("insufficient_resources_title_001", "talent_books_missing");
        else if (!HasBread) TipManager.Instance.ShowErrorTip("not_enough_materials_desc_002");
        else if (!HasIron) TipManager.Instance.ShowErrorTip("not_enough_materials_desc_001");
        else Tell("ui_not_engouh_qorb_title", "ui_free_hero_no_qorb_info");
    }

    private void SetCondition(bool isGrey)
    {
        foreach (var (index, demand) in new[] { OfRank, OfLevel, OfSkill }.Index())
        {
            demandRows[index].Active = demand.Needs > 0;
            demandTitles[index].SetI18N(demand.TitleKey);
            demandNumbers[index].Value = $"{Paint($"{demand.Has}", demand.IsMet)}/{demand.Needs}";
        }

        (decimal Amount, bool IsMet)[] prices =
        [
            (cell.reqResCount1, HasBread), (cell.reqResCount2, HasIron), (cell.reqItemCount, HasBooks),
            (Player.Config2ShowQorb(cell.qorb), HasCoins),
        ];
        costs[2].Icon.SetSprite(IconType.Item, ConfItem.Get(cell.reqItemId)?.icon);
        foreach (var (tag, (amount, isMet)) in costs.Zip(prices))
        {
            tag.SceneObject.Active = amount > 0;
            tag.Icon.Material = isGrey ? Material.Grey : Material.Normal;
            tag.Amount.Value = Paint(decimal.IsInteger(amount) ? NumHelper.ToNumberString((long)amount) : $"{amount}", isMet);
        }

        string Paint(string number, bool isMet)
        {
            var lit = isMet ? Met : Unmet;
            return $"<color={(isGrey ? Greyed : lit)}>{number}</color>";
        }
    }

    private sealed record Demand(string TitleKey, string LackKey, int Has, int Needs)
    {
        public bool IsMet => Has >= Needs;
    }
}
