namespace Tessaroon.Client.Tests;

public sealed class StartWindowTests
{
    [Theory]
    [InlineData(InitializeState.SDKInitSucceed, 0.6f, 0.6f)]
    [InlineData(InitializeState.SDKInitSucceed, 5.6f, 0.625f)]
    [InlineData(InitializeState.SDKInitSucceed, 60, 0.65f)]
    [InlineData(InitializeState.UpdateComplete, 0.8f, 0.8f)]
    [InlineData(InitializeState.LobbyLoginSucceed, 1, 1)]
    public void The_bar_runs_to_the_last_step_and_then_creeps_at_any_frame_rate(InitializeState state, float seconds, float share)
    {
        foreach (var framesPerSecond in new[] { 5, 60, 240 })
        {
            var progress = new LoadingProgress();
            for (var frame = 0; frame < MathF.Round(seconds * framesPerSecond); frame++) progress.Advance(1f / framesPerSecond, state);
            Assert.Equal(share, progress.Shown, 0.001f);
        }
    }

    [Theory]
    [InlineData(1023, "1023B")]
    [InlineData(1024, "1.00KB")]
    [InlineData(3 << 19, "1.50MB")]
    [InlineData(1 << 30, "1.00GB")]
    public void Sizes_take_the_largest_unit_that_fits(long size, string text) => Assert.Equal(text, StartWindow.GetSizeShow(size));
}
