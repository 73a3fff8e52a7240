namespace Tessaroon.Client;

/// <summary>Before a raid: who would be visited, who stands at the door, and what there is to win or to lose.</summary>
[Window(WindowType.WINDOW_RAIDSREADYTOBATTLE, "Window_Raids/Window_RaidsReadyToBattle")]
[Window(WindowType.WINDOW_RADIS, "Window_Raids/Window_RaidsReadyToBattle")]
public sealed partial class Window_RaidReadyToBattleScript : UIWindow
{
    private const float PatienceSeconds = 15;

    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/PlayerEnergy")] private readonly PlayerEnergyScript energy = null!;
    [Child("Window/Team")] private readonly TeamStrip team = null!;
    [Child("Window/Buttons/Another")] private readonly GameButton another = null!;
    [Child("Window/Buttons/Raid")] private readonly GameButton raid = null!;
    [Child("Window/Buttons/Raid/Face/Price/Text")] private readonly Text price = null!;

    private Param param;
    private Routine? patience;

    public override bool IsAutoClose => false;

    private static RaidsModel Model => RaidsModel.Instance;

    private static bool HasFlag => EnergyKind.Raid.Amount > 0;

    /// <param name="opener">The window that comes back when this one is closed; 0 for none.</param>
    public static void OpenFrom(int opener, Param param) =>
        WindowMemoryManager.ShowWindow(opener, null, WindowType.WINDOW_RAIDSREADYTOBATTLE, param);

    public override void OnBack()
    {
        // An answer that is still on its way counts for the next visit.
        if (!Model.IsLooking) Model.GiveUp();
        WindowMemoryManager.HideWindow(Id);
    }

    protected override bool Takes(object data) => data is Param;

    protected override void OnInit()
    {
        energy.Init(this);
        close.Clicked += OnBack;
        another.Clicked += LookForAnother;
        raid.Clicked += Raid;
        team.Init(EnergyType.PvpEnergy, this);
        InitOpponent();
        InitRank();
    }

    protected override void OnData()
    {
        param = Data as Param? ?? default;
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.PvpMatch, ShowOpponent);
        Listen(ApplicationCMD.PvpBox, ShowBox);
        Listen(ApplicationCMD.SCHumanUpdate, ShowPlayer);
        Listen(ApplicationCMD.REFRESH_TOKEN, ShowPlayer);
        Begin();
    }

    private void Begin()
    {
        ShowPlayer();
        ShowBox();
        Model.Look(param.logId);
        Await();
    }

    private void LookForAnother()
    {
        Model.LookForAnother();
        Await();
    }

    /// <summary>Waits for the answer, but not for ever, since it may have been lost with the line.</summary>
    private void Await()
    {
        ShowOpponent();
        patience?.Stop();
        patience = SetTimeout(StopWaiting, PatienceSeconds);
    }

    private void StopWaiting()
    {
        if (IsOpen && Model.IsLooking) Model.GiveUp();
    }

    private void ShowPlayer()
    {
        energy.UpdateEnergy();
        ShowPrice();
        ShowRank();
    }

    /// <summary>A greyed button keeps the colour that its text had before.</summary>
    private void ShowPrice()
    {
        if (raid.IsButtonEnable) price.Colour = HasFlag ? Colour.White : EnergyKind.ShortColour;
    }

    private void Raid()
    {
        if (!HasFlag) Window_OutOfPveEnergyScript.Show(new(EnergyType.PvpEnergy, Id, Data));
        else if (Model.Opponent is not null) team.SendOff();
    }

    private static FightOffer? OfferOf(DMatchInfo? opponent) => opponent is null ? null : new(Model.Raid)
    {
        Energy = EnergyType.PvpEnergy,
        Power = LineUps.PowerOf(opponent.heros),
        FoeElements = [.. Defenders.OfType<HeroData>().Select(hero => hero.ConfContract.relation)],
    };

    /// <param name="logId">The raid to be paid back; 0 for none.</param>
    public record struct Param(OpenRaidReadyToBattleType OpenRaidReadyToBattleType, int logId = 0);
}
