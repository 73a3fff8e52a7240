namespace Tessaroon.Client;

// The sums, and the ways out: saving, fighting, closing.
public partial class Window_EditTeam
{
    private static readonly Colour Enough = Colour.Parse("#A5F08A"), TooWeak = Colour.Parse("#FFB04A");

    [Child("Window/Advice")] private readonly SceneObject advice = null!;
    [Child("Window/Advice/Elements")] private readonly Image[] strongElements = null!;
    [Child("Window/Foot/Power")] private readonly Text powerText = null!;
    [Child("Window/Foot/Asked")] private readonly Text askedText = null!;
    [Child("Window/Foot/Cost")] private readonly Text costText = null!;
    [Child("Window/Foot/Go")] private readonly GameButton go = null!;
    [Child("Window/Foot/Go/Face/Text")] private readonly Text goText = null!;
    [Child("Window/Foot/Go/Face/Price")] private readonly SceneObject price = null!;
    [Child("Window/Foot/Go/Face/Price/Icon")] private readonly Image priceIcon = null!;
    [Child("Window/Foot/Go/Face/Price/Text")] private readonly Text priceText = null!;

    /// <summary>Each team as it was first shown, with the items that the editor has filled in by itself.</summary>
    private readonly Dictionary<int, TeamData> untouched = [];

    private readonly TeamSaving saving = new();
    private FightOffer? offer;

    /// <summary>
    /// For the way to the shop, which closes the editor and leads back to the team that was shown. What is not saved by then is gone.
    /// </summary>
    private EditTeamParamMain ComesBackWith => param with { teamId = TeamId };

    /// <summary>The back key asks as the cross does, and the window stays until the player has answered.</summary>
    public override bool IsAutoClose => false;

    /// <summary>Asks before it throws away what the player has changed.</summary>
    public override void OnBack()
    {
        var isAsItWas = Teams.TempDefendTeamId <= 0 && untouched.All(team => Teams.GetShowTeamData(team.Key).Equals(team.Value));
        if (isAsItWas || !TeamSaving.HasUnsaved)
        {
            GoBack();
            return;
        }

        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of("team_unsaved_title"), GameText.Of("team_unsaved"), NotarizeID: "team_save", CancelID: "team_discard",
            NotarizeAc: () => Answered(() => Save(GoBack)), CancelAc: () => Answered(GoBack)));

        static void Answered(Action then)
        {
            WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
            then();
        }
    }

    /// <summary>To the window whose pencil has led here, if there is one. The team that is shown now will fight.</summary>
    private void GoBack()
    {
        if (offer?.Energy is { } energy) Teams.ChooseAttackTeam(energy, TeamId);
        WindowMemoryManager.HideWindow(Id);
    }

    private void ShowFoot()
    {
        Team.GetTeamCostAndPower(out var cost, out var power);
        var asked = offer?.Power ?? 0;
        powerText.Value = NumHelper.ToNumberString(power);
        var (colour, verdict) = power >= asked ? (Enough, "team_power_enough") : (TooWeak, "team_power_short");
        powerText.Colour = asked == 0 ? Colour.White : colour;
        askedText.Value = asked == 0 ? "" : GameText.Of(verdict, NumHelper.ToNumberString(asked));
        costText.Value = GameText.Of("team_cost", cost, EditTeamNewModel.CostLimit);
        costText.Colour = cost > EditTeamNewModel.CostLimit ? EnergyKind.ShortColour : Colour.White;

        goText.Value = GameText.Of(offer is null ? "team_save" : "team_fight");
        price.Active = offer?.Energy is not null;
        if (offer?.Energy is { } energy) priceIcon.Sprite = EnergyKind.Of(energy).Icon;
        priceText.Value = NumHelper.ToNumberString(offer?.Price ?? 0);
        priceText.Colour = offer is null or { CanPay: true } ? Colour.White : EnergyKind.ShortColour;
        advice.Active = offer is { FoeElements.Count: > 0 };
        StrongElements.Show(strongElements, offer?.FoeElements ?? []);
    }

    private void Go()
    {
        var teamId = TeamId;
        if (offer is not { } fight) Save(GoBack);
        else if (Team.TeamHeroIsEmpty()) TipManager.Instance.ShowErrorTip("refusal_team_empty");
        else if (Team.IsTooCostly) TipManager.Instance.ShowErrorTip("refusal_team_cost");
        else if (fight.CanPay) Save(() => fight.Begin(teamId));
        else Save(() => Window_OutOfPveEnergyScript.Show(new(fight.Energy!.Value, Id, ComesBackWith)));
    }

    /// <summary>Turns to a changed team that cannot be saved, because the server saves all of them or none.</summary>
    private void Save(Action goOn)
    {
        if (Teams.TooCostlyEdit is { } costly) Refuse(costly.teamId, "refusal_team_cost");
        else if (TeamSaving.HasUnsaved && Teams.GetShowTeamData(DefenceId).TeamHeroIsEmpty()) Refuse(DefenceId, "refusal_team_empty");
        else saving.Then(goOn);
    }

    private void Refuse(int teamId, string tipKey)
    {
        if (teamId != TeamId) Choose(teamId);
        TipManager.Instance.ShowErrorTip(tipKey);
    }
}
