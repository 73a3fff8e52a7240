namespace Tessaroon.Client;

/// <summary>Performs the jump of a guide's step, as its row describes it.</summary>
public static class GuideJump
{
    private const int Plot = 1, Building = 2, Place = 3, Fight = 5, Home = 6, TeamEditor = 7;
    private const int Glides = 2, Fades = 3;

    internal static GuideBattleCheck guideBattleCheck => Singleton<Checker>.Instance.Check;

    public static void Jump(ConfGuideClient confGuideClient)
    {
        if (ConfGuideJump.Get(confGuideClient.jumpId) is not { } row) return;
        var jumps = JumpManager.Instance;
        switch (row.jumpType)
        {
            case Plot:
                jumps.Jump(eJumpType.HomeGrid, row.jumpGridId, row.moveType == Glides);
                break;
            case Building:
                jumps.Jump(eJumpType.HomeBuilding, row.jumpBuilding, row.moveType == Fades);
                break;
            case Place when row.jumpPos is [var x, var y, ..]:
                jumps.Jump(eJumpType.HomeScreenPos, x, y, 0, row.moveType == Glides);
                break;
            case Fight:
                CloseCheck();
                guideBattleCheck.Open();
                guideBattleCheck.CheckToBattle(confGuideClient.sn);
                break;
            case Home when ScreenManager.CurrentScreen == ScreenType.HOME_SCREEN:
                WindowManager.HideAllWindow();
                break;
            case Home:
                jumps.EnterHomeScreen(row.moveType == Glides, true);
                break;
            case TeamEditor:
                CloseCheck();
                GuideDataManager.Instance.onEditTeamBeforeBattle(row.turnToDungeonId);
                break;
        }
    }

    private static void CloseCheck()
    {
        if (guideBattleCheck.toBattleGuideId > 0) guideBattleCheck.Close();
    }

    /// <summary>Keeps the one check that all jumps share.</summary>
    private sealed class Checker
    {
        public GuideBattleCheck Check { get; } = new();
    }
}
