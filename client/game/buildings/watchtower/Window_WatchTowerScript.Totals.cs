namespace Tessaroon.Client;

// The player's own amounts at the top of the page. While goods are in the air they grow with each landing, not with the server's word.
public sealed partial class Window_WatchTowerScript
{
    private const string Totals = "Rect_Top/ResourceGroup/";

    [Child(Totals + "Rect_Food")] private readonly StockCounter foodTotal = null!;
    [Child(Totals + "Rect_Mineral")] private readonly StockCounter ironTotal = null!;
    [Child(Totals + "Rect_RaidEnergy")] private readonly StockCounter energyTotal = null!;
    [Child(Totals + "Rect_Rank")] private readonly GameButton rankTotal = null!;
    [Child(Totals + "Rect_Rank/Num")] private readonly Text rankText = null!;

    private readonly List<eHarvestType> bursts = [];
    private long foodCount, ironCount;
    private bool isHeld;

    private static PlayerModel Player => PlayerModel.Instance;

    private void InitTotals()
    {
        ResourceHarvestManager.Instance.SetWatchtowerTarget(foodTotal.SceneObject, ironTotal.SceneObject);
        rankTotal.Clicked += () => SignTip.Show(rankTotal.Transform, "raid_trophies_tips_title_001", "raid_trophies_tips_desc_001");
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
        energyTotal.Refresh();
        rankText.Value = NumHelper.ToNumberString(Player.MedalNum);
    }

    private void ShowCounts()
    {
        foodTotal.Show(foodCount);
        ironTotal.Show(ironCount);
    }

    private void StartFlight(eHarvestType type, int amount, int building, int icons)
    {
        var (stock, counter) = type == eHarvestType.Food
            ? (foodStock, eHarvestTarget.WatchtowerFood)
            : (ironStock, eHarvestTarget.WatchtowerIron);
        bursts.Add(type);
        ResourceHarvestManager.Instance.Play(counter, amount, stock.Icon, default, icons);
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
