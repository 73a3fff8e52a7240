namespace Tessaroon.Client;

/// <summary>The ways to a titan, into the fight with it, and back.</summary>
public static class TitanHunt
{
    private static AllianceModel Alliances => AllianceModel.Instance;

    private static object TitanTab => new Window_AllianceScript.Param((int)Window_AllianceScript.MenuType.Titans);

    /// <summary>Closing the window leads back to the alliance's page.</summary>
    public static void OpenFromPage(AllianceTitanInfo titan) =>
        WindowMemoryManager.ShowWindow(WindowType.Window_Alliance, TitanTab, WindowType.Window_AllianceTitanHunt, titan);

    /// <summary>Closing the window leads back to the map.</summary>
    public static void OpenFromMap(AllianceTitanInfo titan) =>
        WindowMemoryManager.ShowWindow(0, null, WindowType.Window_AllianceTitanHunt, titan);

    /// <summary>False for a guest of the account who may not; they have then been told.</summary>
    public static bool MayAttack() => !PlayerAuthorityModel.Instance.NoAuthority(PlayerAuthority.PVE_TITAN);

    /// <summary>Sends the team against the titan, or says how to come by a horn.</summary>
    public static void Attack(AllianceTitanInfo titan, TeamStrip team)
    {
        if (!MayAttack()) return;

        if (EnergyKind.Titan.Amount < PriceOf(titan)) OfferHorn();
        else team.SendOff();
    }

    public static FightOffer OfferOf(AllianceTitanInfo titan) => new(teamId => AskFor(titan, teamId))
    {
        Energy = EnergyType.TitanEnergy,
        Price = PriceOf(titan),
        FoeElements = [titan.ConfMonster?.relation ?? 0],
    };

    /// <summary>In horns.</summary>
    public static int PriceOf(AllianceTitanInfo titan) => AllianceTitanInfo.GetConfAllianceBoss(titan.Id)?.energy ?? 1;

    /// <summary>Takes the player off the battle screen to where the attack began.</summary>
    public static void Leave()
    {
        if (Alliances.TitanBackScreenId == ScreenType.SELECT_GATE)
        {
            JumpManager.Instance.EnterMapS1Screen(isMask: true, chapterId: 0, isEffect: false, isHideAllWindow: true);
        }
        else
        {
            JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);
        }
    }

    /// <summary>For a player who has left the battle screen. After the end of the hunt its result comes up there instead.</summary>
    public static void Return()
    {
        if (Alliances.MyAllianceData.AllianceTitanData.GetCurAllianceTitanInfo() is not { Id: > 0 } titan) return;

        if (Alliances.TitanBackScreenId == ScreenType.SELECT_GATE) OpenFromMap(titan);
        else OpenFromPage(titan);
    }

    private static void AskFor(AllianceTitanInfo titan, int teamId)
    {
        Alliances.TitanBackScreenId = ScreenManager.CurrentScreen;
        BattleServerModel.Instance.AskForStart(new CSLeagueBossBattle { teamId = teamId, leagueId = titan.AllianceId });
    }

    private static void OfferHorn()
    {
        var can = EnergyKind.Titan.Drink;
        var hasCan = ItemModel.Instance.GetItemNumber(can) > 0;
        var later = GameText.Of("titan_later");
        WindowManager.ShowWindow(WindowType.Window_CommonOutOfEnergy, new Window_CommonOutOfEnergy.Param(
            hasCan ? MineTwiceNotarizeType.Two : MineTwiceNotarizeType.One,
            GameText.Of("titan_no_horn"),
            GameText.Of("titan_no_horn_desc", TimeHelper.ToTimeText7(EnergyKind.Titan.SecondsUntilNext)),
            LeftText: later, MiddleText: later,
            RightText1: GameText.Of("energy_drink"), OnRightClick1: () => Window_AddVitScript.Show(can),
            energyType: EnergyType.TitanEnergy));
    }
}
