namespace Tessaroon.Client;

// The player's own rank, which leads to the rankings, and the box that five wins fill.
public sealed partial class Window_RaidReadyToBattleScript
{
    [Child("Window/Rank")] private readonly GameButton rank = null!;
    [Child("Window/Rank/Medal")] private readonly Image medal = null!;
    [Child("Window/Rank/Name")] private readonly Text rankName = null!;
    [Child("Window/Rank/Bar")] private readonly Slider rankBar = null!;
    [Child("Window/Rank/Bar/Text")] private readonly Text rankProgress = null!;
    [Child("Window/Rank/Box")] private readonly GameButton box = null!;
    [Child("Window/Rank/Box/Chest")] private readonly Image chest = null!;
    [Child("Window/Rank/Box/Rays")] private readonly SceneObject boxGlow = null!;
    [Child("Window/Rank/Box/Count/Text")] private readonly Text boxCount = null!;

    private static PvpBoxModel Box => PvpBoxModel.Instance;

    private void InitRank()
    {
        rank.Clicked += () =>
            WindowMemoryManager.ShowWindow(Id, Data, WindowType.Window_Rank, new Window_RankScript.Param(RankType.LOCALRANK));
        box.Clicked += () =>
        {
            if (Box.IsFull) Net.Send(new CSOpenPvpBattleBox(), isWait: true);
            else WindowManager.ShowWindow(WindowType.Window_RaidBoxReward);
        };
    }

    private void ShowRank()
    {
        var player = PlayerModel.Instance;
        if (ConfRaidRank.Get(player.MedalLevel) is not { } row) return;
        var next = ConfRaidRank.Get(row.sn + 1);
        medal.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.Raids, row.icon);
        chest.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.MainUI, row.boxImage);
        rankName.Value = GameText.Of(row.nameColor);
        var medals = NumHelper.ToNumberString(player.MedalNum);
        rankProgress.Value = next is null ? medals : $"{medals}/{NumHelper.ToNumberString(next.min)}";
        rankBar.Value = next is null ? 1 : (float)(player.MedalNum - row.min) / (next.min - row.min);
    }

    private void ShowBox()
    {
        boxGlow.Active = Box.IsFull;
        boxCount.Value = Box.IsFull ? GameText.Of("raid_box_open") : $"{Box.progress}/{RaidRules.WinsForBox}";
    }
}
