/*
 * Wraps one level row and works out on every read whether the level is won, waiting or locked.
 * WorldMapModel sets the map and chapter, calls SetLevelInfo, and only then files the level,
 * because Id and Index both come from the row.
 */
namespace Tessaroon.Client;

/// <summary>A level of the campaign. It keeps no progress: its state is asked of <see cref="WorldMapModel"/> each time.</summary>
public sealed class LevelInfo
{
    private const int MostPrerequisites = 2;

    public int MapId;
    public int ChapterId;
    public int Id;

    public ConfLevelInfo ConfLevelInfo { get; private set; } = new();

    /// <summary>The stage within its chapter.</summary>
    public int Index => ConfLevelInfo.stage;

    public LevelMode LevelMode => ConfLevelInfo.difficult == 1 ? LevelMode.Nomal : LevelMode.Hard;
    public LevelType LevelType => (LevelType)ConfLevelInfo.type;
    public int Coin => ConfLevelInfo.coinNum;
    public Vector2 Pos => new(ConfLevelInfo.posX, ConfLevelInfo.posY);
    public Vector2 PointPos1 => PointOf(ConfLevelInfo.p1xy);
    public Vector2 PointPos2 => PointOf(ConfLevelInfo.p2xy);
    public Vector2 PointPos3 => PointOf(ConfLevelInfo.p3xy);

    public LevelState LevelState
    {
        get
        {
            if (IsPassLevel(Id)) return LevelState.Pass;
            return IsReachable ? LevelState.Unlock : LevelState.Lock;
        }
    }

    /// <summary>
    /// An empty unlock list makes the level reachable at once, since TrueForAll holds for no
    /// elements. With two ids both must be won; a row with three is never reachable, whatever is
    /// won.
    /// </summary>
    private bool IsReachable => ConfLevelInfo.unlock.Length <= MostPrerequisites && Array.TrueForAll(ConfLevelInfo.unlock, IsPassLevel);

    public void SetLevelInfo(ConfLevelInfo row)
    {
        ConfLevelInfo = row;
        Id = row.sn;
    }

    public bool IsPassLevel(int levelId) => WorldMapModel.Instance.IsPassLevel(levelId);

    /// <summary>
    /// Null or fewer than two numbers gives zero; numbers after the second are ignored.
    /// </summary>
    private static Vector2 PointOf(int[] pair) => pair is [var x, var y, ..] ? new(x, y) : Vector2.Zero;
}
