namespace Tessaroon.Client;

// The player's own amounts at the top of the page. While goods are in the air they grow with each landing, not with the server's word.
public sealed partial class Window_WatchTowerScript
{
    private const string Totals = "Rect_Top/ResourceGroup/";

    [Child(Totals + "Rect_Food")] private readonly GameButton foodTotal = null!;
    [Child(Totals + "Rect_Food/Slider_SliderFood")] private readonly Slider foodSlider = null!;
    [Child(Totals + "Rect_Food/Text_FoodNums")] private readonly Text foodText = null!;
    [Child(Totals + "Rect_Mineral")] private readonly GameButton ironTotal = null!;
    [Child(Totals + "Rect_Mineral/Slider_SliderMineral")] private readonly Slider ironSlider = null!;
    [Child(Totals + "Rect_Mineral/Text_MineralNums")] private readonly Text ironText = null!;
    [Child(Totals + "Rect_RaidEnergy")] private readonly GameButton energyTotal = null!;
    [Child(Totals + "Rect_RaidEnergy/Num")] private readonly Text energyText = null!;
    [Child(Totals + "Rect_Rank")] private readonly GameButton rankTotal = null!;
    [Child(Totals + "Rect_Rank/Num")] private readonly Text rankText = null!;

    private readonly List<eHarvestType> bursts = [];
    private long foodCount, ironCount;
    private bool isHeld;

    private static PlayerModel Player => PlayerModel.Instance;

    private static void Explain(GameButton button, string title, string info, float x, Func<long>? argument = null) =>
        button.Clicked += () => TipManager.Instance.ShowCommonTip(
            CommonUtil.TextOf(title),
            CommonUtil.TextOf(info, argument?.Invoke()),
            button.Transform.WorldPosition + new Vector2(x, -0.8f));

    private void InitTotals()
    {
        ResourceHarvestManager.Instance.SetWatchtowerTarget(foodTotal.SceneObject, ironTotal.SceneObject);
        Explain(foodTotal, "ui_tips_title_Food", "ui_tips_content_Food", 0.9f, () => Player.Max_Food);
        Explain(ironTotal, "ui_tips_title_Iron", "ui_tips_content_Iron", 0, () => Player.Max_Mineral);
        Explain(energyTotal, "ui_tips_title_RaidEnergy", "ui_tips_content_RaidEnergy", 0);
        Explain(rankTotal, "raid_trophies_tips_title_001", "raid_trophies_tips_desc_001", -0.9f);
    }

    private void OpenTotals()
    {
        isHeld = false;
        bursts.Clear();
        RefreshTotals();
        var events = NotificationManager.Instance;
        events.Listen<eHarvestType, int, int, int>(ApplicationCMD.HARVEST_RES, StartFlight, WhileOpen);
        events.Listen<eHarvestType, long, bool>(ApplicationCMD.HarvestResAnimCallback, CountLanding, WhileOpen);
        Listen(ApplicationCMD.REFRESH_TOKEN, RefreshTotals);
        Listen(ApplicationCMD.RemoveRefreshTokenNotify, HoldTotals);
    }

    private void HoldTotals() => isHeld = true;

    private void RefreshTotals()
    {
        if (isHeld) return;
        foodCount = Player.Food;
        ironCount = Player.Mineral;
        ShowCounts();
        energyText.Value = $"{Player.RaidEnergy}/{Player.Max_RaidEnergy}";
        rankText.Value = NumHelper.ToNumberString(Player.MedalNum);
    }

    private void ShowCounts()
    {
        foodSlider.Value = Share(foodCount, Player.Max_Food);
        foodText.Value = NumHelper.ToNumberString(foodCount);
        ironSlider.Value = Share(ironCount, Player.Max_Mineral);
        ironText.Value = NumHelper.ToNumberString(ironCount);
    }

    private void StartFlight(eHarvestType type, int amount, int building, int icons)
    {
        var (group, counter) = type == eHarvestType.Food
            ? (foodGroup, eHarvestTarget.WatchtowerFood)
            : (ironGroup, eHarvestTarget.WatchtowerIron);
        bursts.Add(type);
        ResourceHarvestManager.Instance.Play(counter, amount, group.Find("Icon")?.Transform, default, icons);
        ShowStock();
    }

    /// <summary>Bread and iron fly together, so only the last icon of both lets go of the totals.</summary>
    private void CountLanding(eHarvestType type, long amount, bool isLast)
    {
        if (!bursts.Contains(type)) return;
        if (type == eHarvestType.Food) foodCount += amount;
        else ironCount += amount;
        ShowCounts();
        if (isLast) bursts.Remove(type);
        isHeld = bursts.Count > 0;
        RefreshTotals();
    }
}
