/*
 * Defines seven shared events and ties levels to them: Name stamps the ids on a level that
 * CampaignRows builds, and Write adds the row behind each id. A new event needs a constant, a
 * field in Name and an entry in Write.
 */
namespace Tessaroon.Rows;

/// <summary>The analytics events of a level. All levels share them, since each event carries the level's id.</summary>
internal sealed class LevelEventRows : RowSet
{
    private const int Look = 70_001, Attack = 70_002, Start = 70_003, Wave = 70_004, FirstWin = 70_005, Win = 70_006, Loss = 70_007;

    public static void Name(ConfLevelInfo level)
    {
        level.enterMissionData = Look;
        level.attackMissionData = Attack;
        level.enterBattleData = Start;
        level.killWaveData = Wave;
        // The first win goes to winMissionData, and Win to victoryMissionData.
        level.winMissionData = FirstWin;
        level.victoryMissionData = Win;
        level.failedMissionData = Loss;
    }

    protected override void Write()
    {
        (int Sn, string Key)[] events =
        [
            (Look, "level_look"), (Attack, "level_attack"), (Start, "level_start"), (Wave, "level_wave"), (FirstWin, "level_first_win"),
            (Win, "level_win"), (Loss, "level_loss"),
        ];
        foreach (var (sn, key) in events)
        {
            Add(new ConfS3LevelData { sn = sn, type = "level", key = key });
        }
    }
}
