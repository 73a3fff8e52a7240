namespace Tessaroon.Client;

/// <summary>The team that is about to fight, with its power and a pencil. Its window's button for the fight sends the team off.</summary>
public sealed class TeamStrip : Component
{
    private static readonly Colour Enough = Colour.Parse("#2F8A2B"), TooWeak = Colour.Parse("#B85A00");

    [Child("Heroes")] private readonly GameButton row = null!;
    [Child("Heroes/*/Face")] private readonly RewardFace[] faces = null!;
    [Child("Heroes/*/Sign")] private readonly Image[] signs = null!;
    [Child("Power")] private readonly Text power = null!;
    [Child("Edit")] private readonly GameButton edit = null!;

    private readonly TeamSaving saving = new();
    private EnergyType energy;
    private FightOffer? offer;
    private UIWindow owner = null!;

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    private int TeamId => Teams.AttackTeamFor(energy);

    /// <param name="energy">What a fight from this window costs. Each kind of fight has its own team.</param>
    /// <param name="owner">The window. It comes back when the editor, or the shop behind that, has closed it.</param>
    public void Init(EnergyType energy, UIWindow owner)
    {
        this.energy = energy;
        this.owner = owner;
        row.Clicked += Edit;
        edit.Clicked += Edit;
        NotificationManager.Instance.Add(ApplicationCMD.EDITTEAM_CLOSE_UI, saving.OnSaved, this);
        NotificationManager.Instance.Add(ApplicationCMD.REFRESH_EDIT_TEAM, RefreshIfShown, this);
    }

    /// <param name="fight">Null while nobody knows against whom; the editor then only saves.</param>
    public void Show(FightOffer? fight)
    {
        offer = fight;
        Teams.CheckTeamInvalidHeroAndTroop(TeamId);
        Refresh();
    }

    /// <summary>Takes potions along as the editor does, and begins the fight when the server knows of them.</summary>
    public void SendOff()
    {
        var teamId = TeamId;
        var team = Teams.GetTeamData(teamId);
        if (team.IsTooCostly) TipManager.Instance.ShowErrorTip("refusal_team_cost");
        if (team.IsTooCostly || team.TeamHeroIsEmpty())
        {
            Edit();
            return;
        }

        if (Teams.normalTeamList.Contains(teamId)) Teams.FillItem(teamId);
        saving.Then(() =>
        {
            // The bag may have had nothing to add, and then the copy is still there.
            Teams.DeleteEditTeamData();
            offer?.Begin(teamId);
        });
    }

    /// <summary>A refused save must not begin the fight when another window saves.</summary>
    protected override void OnDisable() => saving.Forget();

    private void Edit()
    {
        saving.Forget();
        var param = new EditTeamParamMain(0, 0, TeamId, isFillItem: true, offer);
        WindowMemoryManager.ShowWindow(owner.Id, owner.Data, WindowType.Window_EditTeam, param);
    }

    /// <summary>A closed window keeps its strip, and calls <see cref="Show"/> when it opens again.</summary>
    private void RefreshIfShown()
    {
        if (SceneObject.ActiveInHierarchy) Refresh();
    }

    private void Refresh()
    {
        var team = Teams.GetTeamData(TeamId);
        foreach (var (face, sign, position) in faces.Zip(signs, TeamData.Positions))
        {
            var hero = team.GetHeroData(position);
            face.SceneObject.Active = hero is not null;
            if (hero is not null && RewardLook.Of(RootType.HERO, hero.ConfContract.sn) is { } look) face.Show(look);
            HeroCardWords.Instance.ShowBadge(sign, hero?.ConfContract.relation);
        }

        team.GetTeamCostAndPower(out _, out var strength);
        power.Value = NumHelper.ToNumberString(strength);
        power.Colour = strength >= (offer?.Power ?? 0) ? Enough : TooWeak;
    }
}
