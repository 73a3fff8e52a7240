/*
 * Adds resting and striking to the inherited walk as a small state machine. The constructor builds
 * the body, draws the first walking time and sets off. From then on Advance counts timeLeft down
 * and, when it runs out, calls the method that leads to the next doing. A PersonZombie rests,
 * strikes and rests again before it walks on, a guard stays as it is, and other types alternate
 * between walking and resting. Changes of doing go through Begin, which also refreshes the
 * picture.
 */
namespace Tessaroon.Client;

/// <summary>A guard at a post, a citizen who walks and rests, or a sleepwalker who also gropes about in between.</summary>
public sealed class HomePerson : HomeWalker
{
    private const float RestBeforeStrike = 3, StrikeSeconds = 2;

    private readonly Transform containerTf;
    private readonly ConfPersonPath confPath;
    private readonly PersonType curPersonType;
    private Facings resting = null!, striking = null!;
    private Doing doing;

    /// <summary>Seconds left of what it is doing, and of the rest that follows a strike.</summary>
    private float timeLeft, remainTime;

    public HomePerson(Transform containerTf, ConfPersonPath confPath)
        : base(containerTf, confPath.personBody, confPath.pointList, IsGuard(confPath) ? 0 : confPath.playstartIndex, confPath.moveSpeed)
    {
        (this.containerTf, this.confPath, curPersonType) = (containerTf, confPath, (PersonType)confPath.personType);
        // A guard's size goes on the whole view in SetPersonGuardIdle. Used here as well it would
        // count twice, and 0.5 would end as 0.25.
        AnimScale = IsGuard(confPath) ? 1 : confPath.personSize;
        CreatePerson(confPath.personBody);
        timeLeft = Draw(confPath.switchTime);
        Next();
        StartMove();
        // Comes last, because StartMove has just turned the figure towards its next point.
        if (IsGuard(confPath)) SetPersonGuardIdle();
    }

    public enum PersonType { None, PersonGuard, PersonPatrol, PersonZombie }

    private enum Doing { Walking, Resting, RestingBeforeStrike, Striking }

    /// <param name="name">Of the template.</param>
    public void CreatePerson(string name)
    {
        Build(name);
        // Build replaces View, so both sets are looked up again; the old ones would belong to the
        // destroyed body.
        resting = new(View, "Idle");
        striking = new(View, "Attack");
        if (View.Find("Touch") is { } touch) UIEventListener.Get(touch).onClick = ClickPerson;
    }

    public void SetPersonGuardIdle()
    {
        View.Transform.Scale = new(confPath.personSize);
        // The slight lean to the left avoids a mirrored picture: -0.57 degrees rounds to side 1,
        // while exactly straight up gives 8 + 1 = 9, which folds back to side 1 but flipped.
        SetAnim(new(-0.01f, 1));
    }

    public override void OnUpdate(float delte)
    {
        // The container is shared with the other figures of the crowd, so all vanish during a
        // guide. No time passes for them meanwhile, and they go on where they stopped.
        containerTf.SceneObject.Active = !GuideManager.Instance.IsGuide;
        if (containerTf.SceneObject.Active) base.OnUpdate(delte);
    }

    public void ClickPerson(SceneObject obj)
    {
        SoundManager.Instance.PlaySound(CitySounds.Tap);
        StartWave();
    }

    public void SetIdleAnim()
    {
        if (doing != Doing.Walking) return;
        // An idleTime of [5, 9] gives 5 to 8 seconds. For a PersonZombie 8 splits into 3 before
        // the strike, 2 for it and 3 after, while 5 leaves nothing after it and the figure walks
        // on.
        var rest = Draw(confPath.idleTime);
        remainTime = rest - RestBeforeStrike - StrikeSeconds;
        if (curPersonType == PersonType.PersonZombie) Begin(Doing.RestingBeforeStrike, RestBeforeStrike);
        else Begin(Doing.Resting, rest);
    }

    public void StopIdleAnim()
    {
        if (doing == Doing.RestingBeforeStrike) SetAttackAnim();
        else if (doing == Doing.Resting) WalkOn();
    }

    public void SetAttackAnim()
    {
        if (doing != Doing.Striking) Begin(Doing.Striking, StrikeSeconds);
    }

    public void StopAttackAnim()
    {
        if (doing != Doing.Striking) return;
        if (remainTime > 0) Begin(Doing.Resting, remainTime);
        else WalkOn();
    }

    protected override Vector2? FindPoint(int sn) => ConfPathPoint.Get(sn) is { } point ? new(point.posX, point.posY) : null;

    /// <summary>
    /// The base does not call this during a wave, so the walk and the countdown both stand still
    /// until it ends.
    /// </summary>
    protected override void Advance(float seconds)
    {
        if (curPersonType == PersonType.PersonGuard) return;
        if (doing == Doing.Walking) base.Advance(seconds);
        timeLeft -= seconds;
        if (timeLeft > 0) return;
        if (doing == Doing.Walking) SetIdleAnim();
        else if (doing == Doing.Striking) StopAttackAnim();
        else StopIdleAnim();
    }

    protected override void ShowDoing()
    {
        ShowWalking(doing == Doing.Walking);
        Show(resting, doing is Doing.Resting or Doing.RestingBeforeStrike);
        Show(striking, doing == Doing.Striking);
    }

    /// <summary>
    /// Static, since the base constructor's arguments need it before the fields are set.
    /// </summary>
    private static bool IsGuard(ConfPersonPath row) => (PersonType)row.personType == PersonType.PersonGuard;

    /// <summary>Whole seconds from the first up to the second. Without a range, for ever.</summary>
    private static float Draw(int[] range) =>
        range is [var low, var high, ..] ? Random.Shared.Next(low, Math.Max(low, high)) : float.MaxValue;

    private void WalkOn() => Begin(Doing.Walking, Draw(confPath.switchTime));

    private void Begin(Doing next, float seconds)
    {
        doing = next;
        timeLeft = seconds;
        ShowDoing();
    }

    private void Show(Facings facings, bool isDue)
    {
        if (isDue && !IsWave) facings.Show(Facing, new(AnimScale));
        else facings.Hide();
    }
}
