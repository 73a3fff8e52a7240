namespace Tessaroon.Client.Tests;

/// <summary>A started game in which a test shows a few lines of template and works them with a finger.</summary>
public abstract class WidgetTest : ShellTest
{
    protected static string[] Sounding => [.. SoundManager.Instance.AudioSourcePool.Sounding.Select(source => source.Clip!.Name)];

    protected T Show<T>(string xml) where T : Component
    {
        var canvas = Template.Parse($"<HitTester>{xml}</HitTester>", "Test.xml", ResourcesManager.instance)!.Copy();
        Host.Settle();
        return canvas.GetBelow<T>(inactiveToo: true)!;
    }

    /// <summary>Waits with almost no game time, so that a short sound is still playing when it has been loaded.</summary>
    protected void Until(Func<bool> condition) => Assert.True(SpinWait.SpinUntil(() =>
    {
        Host.Step(1e-6f);
        return condition();
    }, TimeSpan.FromSeconds(30)));
}
