namespace Tessaroon.Client.Tests;

/// <summary>A test in the booted shell, with the shipped tables.</summary>
public abstract class PlayerTest : ShellTest
{
    protected static PlayerModel Player => PlayerModel.Instance;

    /// <summary>Which of these events the action raises, in order, each with its argument if it has a plain one.</summary>
    protected List<string> EventsOf(Action action, params string[] keys)
    {
        Host.StepFrames(2);
        var heard = new List<string>();
        foreach (var key in keys) NotificationManager.Instance.Add(key, value => heard.Add(value is ValueType ? $"{key}={value}" : key));
        action();
        Host.StepFrames(2);
        return heard;
    }
}
