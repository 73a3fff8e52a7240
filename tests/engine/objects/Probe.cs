namespace Tessaroon.Engine.Tests;

/// <summary>Writes down each of its steps, and lets a test act inside one.</summary>
internal sealed class Probe(List<string> diary, string label = "") : Component
{
    public Action<string>? During { get; set; }

    protected override void OnAwake() => Note("awake");

    protected override void OnEnable() => Note("enable");

    protected override void OnStart() => Note("start");

    protected override void OnFixedStep() => Note("fixed");

    protected override void OnFrame() => Note("frame");

    protected override void OnLateFrame() => Note("late");

    protected override void OnDisable() => Note("disable");

    protected override void OnDestroy() => Note("destroy");

    private void Note(string step)
    {
        diary.Add(label + step);
        During?.Invoke(step);
    }
}
