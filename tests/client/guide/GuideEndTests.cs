namespace Tessaroon.Client.Tests;

public sealed class GuideEndTests() : ShellTest(new MadeUpPlayer())
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_end_of_the_tutorial_covers_the_screen_only_for_the_guide_that_follows(bool isWindowOpen)
    {
        PlayerModel.Instance.SetFinishOfflineGuide(true);
        GuideManager.Instance.Init();
        if (isWindowOpen) Open(WindowType.Window_RecentActivity);
        NotificationManager.Instance.NotifyImmediate(ApplicationCMD.FORCE_GUIDE_COMPLETE);
        Assert.Equal((!isWindowOpen, !isWindowOpen), (GuideManager.Instance.IsGuide, Stage.Find("TransparentCover") is not null));
    }
}
