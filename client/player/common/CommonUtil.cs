namespace Tessaroon.Client;

/// <summary>Functions that the windows and models of every feature share.</summary>
public static partial class CommonUtil
{
    /// <summary>White for a text that is no colour.</summary>
    public static Colour GetColorFromHtml(string html) => Colour.TryParse(html, out var colour) ? colour : Colour.White;

    /// <summary>Levels count from 1; beyond either end the nearest value holds.</summary>
    public static int TryGetValueByLevel(int[]? arr, int level) => arr is { Length: > 0 } ? arr[Math.Clamp(level, 1, arr.Length) - 1] : 0;

    /// <summary>The seconds until the next rewarded video; 0 or less means now.</summary>
    public static int GetRewardVideoEndTime()
    {
        var player = PlayerModel.Instance;
        var end = player.rewardVideoNumDay < player.rewardVideoDailyLimit
            ? player.rewardVideoIntervalTime + player.lastVideoAdverTime / 1000
            : TimeHelper.GetCurDay24() / 1000;
        return int.CreateSaturating(end - PlayerInfoModel.Instance.CurrentTimestamp);
    }

    public static int GetMaxBTEnergy() => GameConstants.TOWER_ENERGY_MAX_NUM.Value;

    /// <summary>The pause before a reward of so many stars is revealed.</summary>
    public static float GetDropAniTime(int star) => star switch
    {
        3 => GameConstants.DROP_ITEM_TIME_3_STAR.Value,
        4 => GameConstants.DROP_ITEM_TIME_4_STAR.Value,
        5 => GameConstants.DROP_ITEM_TIME_5_STAR.Value,
        _ => 0,
    };

    public static int GetItemStarSound(int star) => star switch { 3 => 2014, 4 => 2015, _ => 2016 };

    /// <summary>Tells the server that the player has seen what is new. The badge on the screen is <see cref="RedDotManager"/>'s.</summary>
    public static void ClearRedPoint(int type) => Net.Send(new CSClearRedPoint { type = type }, isWait: false);

    public static void ShowAllianceTwiceNotarizeOneOK(string title, string desc, string OKId, Action? OK) => WindowManager.ShowWindow(
        WindowType.Window_AllianceTwiceNotarize,
        new Window_AllianceTwiceNotarizeScript.Param(title, desc, OK: OK, OKID: OKId, OpenType: OpenAllianceTwiceNotarizeType.OneOK));
}
