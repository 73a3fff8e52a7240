namespace Tessaroon.Server;

/// <summary>Sends a player's war at login, and keeps wars and their calendar going.</summary>
internal sealed class WarFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, PushWar);
        on.Deed<CameOnline>((player, _) => Show(player));
        on.Deed<WentOffline>((player, _) => Show(player));
        on.Deed<MemberChanged>((player, _) => ShowMember(player));
        on.Deed<LevelReached>((player, _) => Review(player));
        on.Deed<AllianceEdited>((player, _) => ShowAlliance(player));
        on.Deed<AllianceJoined>((player, _) => Join(player));
        on.Deed<AllianceLeft>(Leave);
        on.Deed<TeamSaved>((player, _) => Muster(player));
        on.Deed<HeroFed>((player, _) => Muster(player));
        on.Deed<HeroAscended>((player, _) => Muster(player));
        on.Deed<TalentLearned>((player, _) => Muster(player));
        on.Deed<TalentsForgotten>((player, _) => Muster(player));
        on.Deed<UsedUp>((player, _) => Muster(player));
        on.Deed<HeroesLeft>((player, _) => Muster(player));
        on.Request<CSSetJoinWar>(SetPart, refused: _ => new SCSetJoinWar { result = false });
        on.WorldTimer<StageEnds>((change, timer, due) => Turn(change, timer.Alliance, due));
        on.WorldTimer<Due>((change, timer, _) => WarCourse.CatchUp(change, change.WarHostedBy(timer.Host)));
        on.Command("war", "", "ends the stage of the alliance's war", (player, _) => EndStage(player));
    }

    private static void PushWar(Player player)
    {
        if (player.Alliance() is not null) player.Push(WarReports.Init(player));
    }

    private static void Join(Player player)
    {
        PushWar(player);
        Show(player);
    }

    private static void SetPart(Player player, CSSetJoinWar request)
    {
        player.Get<WarPart>().JoinsWars = request.joinWar;
        player.Push(new SCSetJoinWar { result = true });
        if (player.Alliance() is not null) player.Push(WarReports.Update(player));
        Review(player);
    }

    private static void Review(Player player)
    {
        if (player.Alliance() is { } alliance) WarCalendar.Review(player.Change, alliance);
    }

    /// <summary>Without a war, it may be time for one.</summary>
    private static void Show(Player player)
    {
        Review(player);
        ShowMember(player);
    }

    /// <summary>To both sides, also one who has left and come back.</summary>
    private static void ShowMember(Player player)
    {
        if (player.War() is not { } war) return;

        if (war.SideOf(player.Alliance()!.Id).Member(player.Id) is { } self) WarCourse.Show(player.Change, war, self);
    }

    /// <summary>A new name or banner is seen by both sides of a running war.</summary>
    private static void ShowAlliance(Player player)
    {
        Review(player);
        if (player.War() is not { } war) return;

        var alliance = player.Alliance()!;
        war.SideOf(alliance.Id).Show(alliance.Settings);
        foreach (var reader in WarReports.Audience(player.Change, war)) reader.Push(WarReports.Update(reader));
    }

    /// <summary>Until the battle begins, a camp follows the growth of its team.</summary>
    private static void Muster(Player player)
    {
        if (player.War() is not { Stage: AllianceWarStage.BattleBefore } war || player.MemberIn(war) is not { } self) return;

        self.Muster(player);
        WarCourse.Show(player.Change, war, self);
    }

    private static void Leave(Player player, AllianceLeft left)
    {
        var change = player.Change;
        if (change.WarOf(left.AllianceId) is { } war) WarCourse.Leave(player, war, left.AllianceId);
        else if (change.FindAlliance(left.AllianceId) is { } alliance) WarCalendar.Review(change, alliance);
    }

    private static void Turn(Change change, long allianceId, long due)
    {
        if (change.FindAlliance(allianceId) is { } alliance) WarCalendar.Turn(change, alliance, due);
    }

    private static void EndStage(Player player)
    {
        var alliance = player.Alliance() ?? throw new FormatException("The player has no alliance.");
        if (player.War() is { } war)
        {
            war.Ends = player.Now;
            WarCourse.CatchUp(player.Change, war);
            return;
        }

        var clock = player.Change.WarClock(alliance.Id);
        if (clock.Stage == AllianceWarStage.None) throw new FormatException("Nobody of that alliance takes part in wars.");
        clock.RestsUntil = 0;
        clock.Ends = player.Now;
        WarCalendar.Turn(player.Change, alliance, player.Now);
        var isAwaited = clock.Host == 0 && clock.Ends == player.Now;
        if (isAwaited) throw new FormatException("A war only begins while somebody who takes part is online.");
    }

    /// <summary>An alliance turns to its next stage between wars.</summary>
    internal sealed record StageEnds(long Alliance);

    /// <summary>Something happens in the war of that host.</summary>
    internal sealed record Due(long Host);
}
