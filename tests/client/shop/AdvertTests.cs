namespace Tessaroon.Client.Tests;

public sealed class AdvertTests : ShellTest, INativeActivity
{
    private int loads;

    public AdvertTests() : base(new MadeUpPlayer())
    {
        SDKManager.Instance.sdkObj = new SDKForAndroid(() => this);
        Ads.OnMopubInitSdkSuccess("1");
    }

    private static AdManager Ads => AdManager.Inst;

    [Fact]
    public void A_load_is_asked_for_once_and_again_some_seconds_after_its_error()
    {
        Assert.False(Ads.IsReady(AdType.AdTower));
        Assert.Equal(1, loads);
        Ads.onError("{}");
        Ads.onError("{}");
        Host.StepSeconds(12);
        Assert.Equal(2, loads);
    }

    [Fact]
    public void An_error_while_films_are_switched_off_does_not_end_the_loading_for_good()
    {
        ApplicationModel.Instance.SetSwitch([new() { switchKey = SwitchConstants.REWARD_VIDEO_SWITCH, switchValue = "1" }]);
        Ads.onError("{}");
        ApplicationModel.Instance.SetSwitch([new() { switchKey = SwitchConstants.REWARD_VIDEO_SWITCH, switchValue = "0" }]);
        Ads.IsReady(AdType.AdTower);
        Assert.Equal(2, loads);
    }

    string? INativeActivity.Call(string method, object?[] arguments)
    {
        if (method == "loadAd") loads++;
        return null;
    }
}
