namespace Tessaroon.Client;

public sealed partial class Window_BattleResultScript
{
    /// <param name="Id">For whoever opens the window; it is not read.</param>
    /// <param name="MissonID">The level that was fought; 0 for other fights.</param>
    /// <param name="IsShowEffect">Lets stars land and amounts count up.</param>
    /// <param name="watchVideoReward">Not read: no film doubles a reward.</param>
    public record struct Param(
        int Id, int MissonID, bool IsWin, List<DBonus>? DDropInfo, bool IsShowEffect, int BattleType, bool watchVideoReward = false,
        bool IsFirst = false)
    {
        /// <summary>The medals won or lost. With them the window is that of a raid.</summary>
        public int? Medals { get; init; }

        /// <summary>What an attack has earned for the side in a war.</summary>
        public int? WarPoints { get; init; }

        public static Param Of(SCBattleResult result, bool isFirst)
        {
            var level = result.battleType == (int)Rules.BattleType.Stage ? (int)result.targetId : 0;
            return new(0, level, result.win, result.dropInfo, IsShowEffect: true, result.battleType, result.watchVideoReward, isFirst)
            {
                Medals = result.medalChangeSpecified ? result.medalChange : null,
                WarPoints = result.battleType == (int)Rules.BattleType.War ? (int)result.attackerGetPoint : null,
            };
        }
    }
}
