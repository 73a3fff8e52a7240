namespace Tessaroon.Client;

// From the wish to attack to the fight: lock the opponent, put a team together, fly over a bridge.
public sealed partial class Screen_AllianceWarMap
{
    private const int FirstMarkers = 3, SeatsToRow = 5;
    private const float ShortestFlight = 1.2f, SecondsToRow = 0.3f, Bank = 20;

    [Child("Rect_MapRoot/Rect_MapList/Rect_Bridge/Item1")] private readonly Transform Rect_LeftBridgeDown = null!;
    [Child("Rect_MapRoot/Rect_MapList/Rect_Bridge/Item2")] private readonly Transform Rect_LeftBridgeUp = null!;
    [Child("Rect_MapRoot/Rect_MapList/Rect_Bridge/Item3")] private readonly Transform Rect_RightBridgeDown = null!;
    [Child("Rect_MapRoot/Rect_MapList/Rect_Bridge/Item4")] private readonly Transform Rect_RightBridgeUp = null!;
    [Child("Rect_MapRoot/Rect_Attack")] private readonly SceneObject Rect_Attack = null!;
    [Child("Rect_View/Rect_AttackBg")] private readonly SceneObject Rect_AttackBg = null!;

    private readonly List<AllianceWarMemberAttackItemScript> m_WarMemberAttackItems = [];

    /// <summary>The member whom the server has been asked to lock for the player; else 0.</summary>
    private long askedTarget;

    /// <summary>The fight has been paid for, and the player is on the way.</summary>
    private bool isFlying;

    /// <summary>Asks the server to lock the opponent, so that nobody else attacks him. The team editor opens when it agrees.</summary>
    public void BeganAttack(AllianceWarMemberItemScript cell)
    {
        askedTarget = cell.WarMemberInfo.Id;
        Model.CSLockTarget(askedTarget);
    }

    private void MakeMarkers()
    {
        while (m_WarMemberAttackItems.Count < FirstMarkers) MakeMarker();
    }

    private AllianceWarMemberAttackItemScript MakeMarker()
    {
        var marker = AllianceWarMemberAttackItemScript.GetAllianceWarMemberAttackItem(Rect_Attack);
        m_WarMemberAttackItems.Add(marker);
        return marker;
    }

    private AllianceWarMemberAttackItemScript GetWarMemberAttackItem() => m_WarMemberAttackItems.Find(marker => !marker.IsFlying) ?? MakeMarker();

    private void OnWarLockTarget(object? value)
    {
        if (value is SCAddWarLog news) OnAddWarLog(news);
        if (value is not SCLockTarget answer || askedTarget == 0) return;
        var target = askedTarget;
        askedTarget = 0;
        if (!answer.result) return;
        if (enemies.Of(target) is { IsOpenToAttack: true }) EditAttack(target);
        else Model.CSReleaseLock(target);
    }

    private void EditAttack(long target) => WindowManager.ShowWindow(
        WindowType.Window_EditTeamAllianceWar,
        new EditTeamParamAllianceWar
        {
            playerId = target,
            teamId = (int)TeamType.AllianceBattleAtkTeam,
            clearTeam = true,
            OnSendFight = team =>
            {
                Model.CurAtkWarMemberInfo = enemies.Of(target)?.WarMemberInfo;

                // The lock ends after a few minutes. If it has, ask for it again.
                if (Model.CurAtkWarMemberInfo is { Status: 0 }) Model.CSLockTarget(target);
                Model.CSLeagueWarBattle(team, target);
            },
            OnBeforeBattle = () => SetAttackTarget(target),
            OnCloseWindow = () => Model.CSReleaseLock(target),
        });

    /// <summary>The way from the player's camp to the opponent's, at the end of which the fight begins.</summary>
    private void SetAttackTarget(long memberId)
    {
        if (!IsOpen)
        {
            LeaveFight();
            return;
        }

        WindowManager.HideAllWindow();
        if (m_MyselfMemberItem is not { } self || enemies.Of(memberId) is not { } target)
        {
            Land();
            return;
        }

        isFlying = true;
        SetScreenMove(false);
        SetMapLocalMove(GetMapPos(self.Seat, m_ScreenMoveCtl.CurrentScale), play: false);
        var path = SetBridgeMovePath(self.Seat, target.Seat);
        var seconds = GetMoveTime(self, target);
        m_MapLocalMoveTweener = Rect_MapRoot.MoveAlong(path.Select(place => GetMapPos(place, m_ScreenMoveCtl.CurrentScale)), seconds);
        SetAttackItemLocalMove(self, target, Land);
    }

    /// <summary>The stage may have ended on the way. The server then gives the attack back.</summary>
    private void Land()
    {
        isFlying = false;
        SetScreenMove(true);
        HandOver();
        if (IsWarOn)
        {
            BattleManager.Instance.OpenScreen();
            return;
        }

        LeaveFight();
        TipManager.Instance.ShowErrorTip("alliance_war_finish_tips");
    }

    /// <summary>When the screen closes: lets the opponent go, and calls off the fight that the player was flying to.</summary>
    private void LeaveAttack()
    {
        m_WarMemberAttackItems.ForEach(marker => marker.Hide());
        if (askedTarget > 0) Model.CSReleaseLock(askedTarget);
        askedTarget = 0;
        if (isFlying) LeaveFight();
        isFlying = false;
        SetScreenMove(true);
    }

    private static void LeaveFight() => BattleServerModel.Instance.Finish(milliseconds: 0);

    /// <summary>False covers the screen with a clear picture that takes all taps.</summary>
    private void SetScreenMove(bool value) => Rect_AttackBg.Active = !value;

    private static float GetMoveTime(AllianceWarMemberItemScript from, AllianceWarMemberItemScript to)
    {
        return ShortestFlight + SecondsToRow * (RowOf(from) + RowOf(to));

        static float RowOf(AllianceWarMemberItemScript cell) => MathF.Ceiling(cell.Index / (float)SeatsToRow);
    }

    /// <summary>Over the bridge on the side where the flight begins. From the middle, the side where it ends decides.</summary>
    private List<Vector2> SetBridgeMovePath(Vector2 from, Vector2 to)
    {
        var isRight = MathF.Abs(from.X) > Bank ? from.X > 0 : to.X > Bank;
        var (down, up) = isRight ? (Rect_RightBridgeDown, Rect_RightBridgeUp) : (Rect_LeftBridgeDown, Rect_LeftBridgeUp);
        return from.Y > 0 ? [up.LocalPosition, down.LocalPosition, to] : [down.LocalPosition, up.LocalPosition, to];
    }

    private void SetAttackItemLocalMove(AllianceWarMemberItemScript from, AllianceWarMemberItemScript to, Action? landed = null)
    {
        var marker = GetWarMemberAttackItem();
        marker.SetData(from.WarButtleInfo, from.WarMemberInfo);
        marker.BeganAttack(from.Seat, SetBridgeMovePath(from.Seat, to.Seat), GetMoveTime(from, to), landed);
    }

    /// <summary>Somebody else attacks. The player's own attack has a flight of its own.</summary>
    private void OnWarAttackTargetMovie(SCAttackTargetMovie film)
    {
        if (film.attackerId == PlayerModel.Instance.ID) return;
        if (CellOf(film.attackerId) is { } from && CellOf(film.defenderId) is { } to && from.IsEnemy != to.IsEnemy)
            SetAttackItemLocalMove(from, to);
    }

    private void OnAddWarLog(SCAddWarLog message)
    {
        foreach (var log in message.addLogs)
        {
            if (log.point > 0 && CellOf(log.defenderId) is { } hit) Explode(hit, log.attackerId);

            if (log.attackerId == PlayerModel.Instance.ID)
                TipManager.Instance.ShowErrorTip(GameText.Of("alliance_war_get_point_txt", (int)log.point), isKey: false);
        }

        Rect_View.ShowNews();
    }

    /// <summary>The server decides a neighbour's attack as it begins, so the explosion waits until the attacker has arrived.</summary>
    private void Explode(AllianceWarMemberItemScript hit, long attacker)
    {
        if (m_WarMemberAttackItems.Find(marker => marker.IsFlying && marker.AttackerId == attacker) is { } marker) marker.Landed = Bang;
        else Bang();

        void Bang()
        {
            SoundManager.Instance.PlaySound(ExplosionSound);
            hit.ShowEffectExplosion();
        }
    }
}
