/*
 * Exercises the bridge to the native SDK and the rules that depend on the phone: events, wallet
 * address, platform windows, quality grade, system version and server certificate. The class plays
 * the native side itself: SDKForAndroid gets a factory that returns the test, so its calls land in
 * Call, which records them and answers from a field. Tests that go through the managers run Listen
 * first, which boots the shell and then puts that bridge in place. They act next and read the
 * recorded calls last.
 */
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;

namespace Tessaroon.Client.Tests;

public sealed class PlatformTests : ClientTest, INativeActivity
{
    private readonly List<(string Method, object?[] Arguments)> calls = [];
    /// <summary>
    /// Null makes Call throw, as when the native method is missing. Listen sets an empty string, so
    /// calls then succeed with an empty answer.
    /// </summary>
    private string? result;

    public string? Call(string method, object?[] arguments)
    {
        // Recorded before the answer is looked at, so a call that ends in an exception still
        // counts.
        calls.Add((method, arguments));
        return result ?? throw new MissingMethodException(method);
    }

    [Theory]
    [InlineData("0", true)]
    [InlineData(" 0", false)]
    [InlineData("true", false)]
    [InlineData(null, false)]
    public void Only_a_plain_zero_means_shared_and_a_native_failure_is_only_logged(string? answer, bool shared)
    {
        result = answer;
        // With a null answer Call throws inside the share. The share must swallow that, return
        // false and log one error, while " 0" and "true" return false without logging.
        Assert.Equal(shared, new SDKForAndroid(() => this).SDKSystemShare("text", "", false));
        Assert.Equal(answer is null ? 1 : 0, TakeErrors().Length);
    }

    /// <summary>
    /// Plain words become a JSON string under info, even when they look like a number, as 504 does.
    /// Text that is already a JSON object goes in as an object with its escapes untouched, and
    /// empty info leaves the payload empty.
    /// </summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("type11", """{"info":"type11"}""")]
    [InlineData("504", """{"info":"504"}""")]
    [InlineData("""{"code":"é\\u0041\n"}""", """{"info":{"code":"é\\u0041\n"}}""")]
    public void A_flow_step_reaches_the_native_side_as_sound_json(string info, string payload)
    {
        Listen();
        DataCollectionManager.Instance.LoadDataCollection(47, info);
        // Step 25 must make no call at all; Assert.Single below accepts one record, which has to
        // be that of step 47.
        DataCollectionManager.Instance.LoadDataCollection(25, "has no row");

        var (method, arguments) = Assert.Single(calls);
        Assert.Equal(("SDKSendGameEvent", 14), (method, arguments.Length));
        Assert.Equal([-1, "", "step_47", payload], arguments[6..10]);
    }

    [Fact]
    public void A_quest_is_reported_under_the_names_of_its_row_even_an_empty_one()
    {
        Listen();
        // value1 and value2 supply the JSON names for the level and the revive count. The empty
        // value1 therefore gives the empty name in front of 3005, and that pair must not be
        // dropped.
        ConfQuestLevelData.Table.Fill([new ConfQuestLevelData { sn = 7, key = "quest_won", type = "quest", value1 = "", value2 = "revive" }]);
        DataCollectionManager.Instance.WinQuestDataCollection(7, revive: 1, levelId: 3005);
        Assert.Equal("""{"":"3005","revive":"1"}""", Assert.Single(calls).Arguments[9]);
    }

    [Fact]
    public void A_purchase_is_recorded_with_the_chapter_that_the_player_has_reached()
    {
        Listen();
        var chapter = WorldMapModel.Instance.CurChapterId;
        DataCollectionManager.Instance.RechargeCollection(100000, 80);
        // Keeps the next check meaningful: with chapter 0 it could pass on a default value.
        Assert.NotEqual(0, chapter);
        Assert.Contains($"\"normalMissionId\":\"{chapter}\"", $"{Assert.Single(calls).Arguments[9]}");
    }

    [Fact]
    public void The_next_player_does_not_enter_the_wallet_of_the_last()
    {
        SDKManager.Instance.OnRequestWebURLSuccess("?ui=credential");
        Assert.EndsWith("ui=credential", CommonUtil.GetWalletUrl());
        Session.End();
        Assert.EndsWith("ui=", CommonUtil.GetWalletUrl());
    }

    [Fact]
    public void A_build_without_the_sdk_makes_no_native_call()
    {
        Listen();
        // The recording bridge is already in place, so a call that still went through it would
        // show in the count. Initialisation must report itself done all the same, with an empty
        // device id.
        GameConfigManager.Instance.HideSDKLogin = true;
        SDKManager.Instance.InitSdk();
        SDKManager.Instance.SDKLoginGuest();
        Assert.Equal((true, "", 0), (SDKManager.Instance.SdkAlreadyInit, SDKManager.Instance.GetDeviceId(), calls.Count));
    }

    [Fact]
    public void The_back_key_closes_a_window_of_the_platform_and_not_the_one_below()
    {
        Shell.Boot();
        // The chat window opens first and the platform sheet comes over it, so one stroke of
        // Escape must take the sheet and leave the chat.
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_Chat);
        SDKManager.Instance.GoMarket();
        Host.Step();
        Assert.Single(Stage.FindAll<PlatformSheet>());

        Hand.Strike(Key.Escape);
        Assert.Equal((0, true), (Stage.FindAll<PlatformSheet>().Count, WindowManager.IsOpen(WindowType.Window_Chat)));
    }

    /// <summary>
    /// The first two rows stand on either side of an edge: 1520, 1023 and 1600 give Medium, one
    /// more of each gives High. Memory of 1124 gives Low however strong the other figures are, and
    /// the processor name in the last row gives High even with figures of 1.
    /// </summary>
    [Theory]
    [InlineData(1520, 1023, 1600, "", QualityLv.Medium)]
    [InlineData(1521, 1024, 1601, "", QualityLv.High)]
    [InlineData(1521, 511, 1600, "", QualityLv.Medium)]
    [InlineData(1490, 511, 4000, "", QualityLv.Low)]
    [InlineData(3000, 4000, 1124, "", QualityLv.Low)]
    [InlineData(1, 1, 1, "Intel Atom", QualityLv.High)]
    public void A_phone_is_graded_by_its_figures(int megahertz, int graphics, int memory, string processor, QualityLv level)
    {
        var phone = new CustomQualitySetting.DeviceInfo
        {
            isAndroidPlatform = true, Megahertz = megahertz, GraphicsMegabytes = graphics, MemoryMegabytes = memory,
            ProcessorType = processor,
        };
        // Init works out the grade from the fields, so they must be filled in before it runs.
        phone.Init();
        Assert.Equal(level, phone.Quality);
    }

    /// <summary>
    /// The order is that of the system against the version, although the version is passed first:
    /// system 10 against 9.1 gives 1. A system text without a number, such as Linux, also gives 1.
    /// </summary>
    [Theory]
    [InlineData("Android OS 9 / API-28", "9.0", -1)]
    [InlineData("Android OS 10 / API-29", "9.1", 1)]
    [InlineData("Android OS 9", "9", 0)]
    [InlineData("Linux", "9", 1)]
    public void Android_versions_compare_part_by_part(string system, string version, int order) =>
        Assert.Equal(order, DeviceInfo.compareVersion(version, system));

    [Fact]
    public void A_certificate_that_nobody_vouches_for_is_refused()
    {
        using var key = ECDsa.Create();
        // The name matches the host and the dates span the present, which leaves the missing
        // trusted issuer as the ground for refusal.
        using var certificate = new CertificateRequest("CN=tessaroon.example", key, HashAlgorithmName.SHA256)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        Assert.False(new Dorvane.Model.CustomVerifier().IsValid(new("https://tessaroon.example"), [certificate]));
    }

    private void Listen()
    {
        Shell.Boot();
        result = "";
        // Set after the boot, so that this bridge is the one in use when the test acts.
        SDKManager.Instance.sdkObj = new SDKForAndroid(() => this);
    }
}
