/*
 * Checks how hotMgr treats a patch bundle that already lies on the device: which ones it refuses,
 * what a loaded patch changes in the game, and what is left after ReleaseAll. The constructor
 * brings the game into the city, so tests only have to lay down a bundle and load it. LoadProbe
 * does both, and it names the probe's classes in the setting "probe" and empties the setting
 * "heard". What the patch writes there is read back through Heard. The last test loads nothing and
 * compares the Bridge fields of the game assembly with the names the loader builds.
 */
using System.Reflection;
using System.Security.Cryptography;

namespace Tessaroon.Game.Tests;

public sealed class PatchLoaderTests : PatchTest
{
    public PatchLoaderTests() => Enter();

    private static string Heard => Settings.GetText("heard");

    [Theory]
    [InlineData("unsigned", "unsigned")]
    [InlineData("another key", "no key of this game")]
    [InlineData("one byte", "changed since it was signed")]
    [InlineData("older", "older than the last")]
    [InlineData("another client", "another client")]
    [InlineData("other slots", "another build")]
    [InlineData("misfit", "Misfit.ToNumberString does not fit")]
    public void A_bad_patch_is_refused_in_one_line_and_the_game_runs_on_its_own_code(string fault, string reason)
    {
        // A good patch with number 5 is loaded first. The case "older" needs it, because its
        // number 4 can only be refused against a last one, and the others show that a refusal
        // leaves nothing of the former patch behind.
        LoadProbe("Numbers");
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);

        var classes = fault == "misfit" ? "Numbers Misfit" : "Numbers";
        // The XOR with 1 flips the lowest bit of the last byte, and with 0 it changes nothing.
        // LoadProbe takes the hash before it calls spoil, so the signature stays valid and only
        // the hash disagrees.
        LoadProbe(classes, SignBadly, spoil: bytes => bytes[^1] ^= (byte)(fault == "one byte" ? 1 : 0));

        Assert.Contains(reason, Assert.Single(Player.TakeErrors()));
        // LoadProbe empties "heard" after releasing the first patch, so an empty text means that
        // the refused one has not run any hook that writes there.
        Assert.Equal(("Ⅰ", ""), (NumHelper.ToRome(1), Heard));
        Assert.NotNull(hotMgr.appdomain);

        byte[]? SignBadly(PatchManifest manifest) => fault switch
        {
            "unsigned" => null,
            "another key" => manifest.Sign(stranger),
            "older" => Sign(manifest with { Number = manifest.Number - 1 }),
            "another client" => Sign(manifest with { ClientVersion = "0.9" }),
            "other slots" => Sign(manifest with { Slots = "00" }),
            _ => Sign(manifest),
        };
    }

    [Theory]
    [InlineData(0, "its bundle is empty")]
    [InlineData(PatchBundle.LargestAsset + 1, "bytes long")]
    public void A_bundle_that_holds_nothing_or_too_much_is_refused_in_one_line(int length, string reason)
    {
        // Length 0 stands for a container without any asset, the other case for one byte more than
        // LargestAsset. That bundle is unsigned too, yet the single error has to speak of its
        // length.
        SafeFile.Write(Downloaded, length == 0 ? new AssetContainerWriter().ToBytes() : PatchBundle.Pack(new byte[length], null));

        hotMgr.ReleaseAll();
        hotMgr.Init();

        Assert.Contains(reason, Assert.Single(Player.TakeErrors()));
    }

    [Fact]
    public void Marks_choose_class_slot_overload_and_platform_and_hooks_run_while_the_slots_are_filled()
    {
        LoadProbe("Numbers");

        Assert.Equal("5", NumHelper.ToNumberString(5));
        Assert.True(PlayerModel.TryParseQorb("no number", out var balance) && balance == 7);
        StopwatchHelper.StopwatchFunc(null, null, null, out var milliseconds);
        Assert.Equal(42, milliseconds);

        // The record is read only after the release, because it must also hold what the hooks
        // write while the patch is taken out.
        hotMgr.ReleaseAll();
        Assert.Equal("Numbers.Init:[Ⅰ] Init ReleaseAll Numbers.Release:[Ⅰ]", Heard);
        Assert.Equal("Ⅰ", NumHelper.ToRome(1));
    }

    [Fact]
    public void An_exception_of_a_patch_spoils_only_its_listener_and_the_trace_names_the_games_lines()
    {
        LoadProbe("Numbers");
        var hasGoneOn = false;
        // The failing listener is added ahead of the one that sets the flag, so the flag shows
        // that NotifyImmediate carries on after the exception.
        NotificationManager.Instance.Add("probe", () => NumHelper.ToRome(-1));
        NotificationManager.Instance.Add("probe", () => hasGoneOn = true);

        NotificationManager.Instance.NotifyImmediate("probe");

        Assert.Contains(nameof(ArgumentOutOfRangeException), Assert.Single(Player.TakeErrors()));
        Assert.True(hasGoneOn);
        // A lone "<" is not well-formed XML. The trace can name a source line only if the debug
        // symbols are found beside the game's assembly.
        var trace = Assert.Throws<InvalidDataException>(() => GameUpdateManager.ParseGameVersionXml("<")).StackTrace;
        Assert.Matches(@"UpdateFiles.cs:line \d+", trace);
    }

    [Fact]
    public void A_patch_brings_screens_views_handlers_and_callbacks_and_takes_the_handlers_with_it()
    {
        // The same message is sent twice. While the patch is loaded its handler takes it and no
        // tip appears; after ReleaseAll the game shows the tip itself.
        const string Tip = """send me SCInformMsg {"channel":2,"content":"refusal_not_now"}""";
        LoadProbe("Views");
        MessageManger.Init();

        NotificationManager.Instance.NotifyImmediate("probe", 3);
        Player.Command("""send me SCGameError {"errorCode":9}""", Tip);
        Assert.Empty(Player.Tips);
        Player.Do(() => ScreenManager.ShowScreen(99));
        Assert.Equal("View.Show Init event:3 error:9 SCInformMsg ProbePatch.Probe+Screen", Heard);

        hotMgr.ReleaseAll();
        Player.Command(Tip);
        Assert.Equal(Player.Words("refusal_not_now"), Assert.Single(Player.Tips));
    }

    [Fact]
    public void Every_slot_has_the_name_under_which_the_loader_looks_for_it_and_the_check_has_none()
    {
        // DeclaredOnly lists a field under its own class and not again under derived ones. A
        // lookup gives an empty sequence for a class without slots, which the last assertion
        // relies on.
        var slots = typeof(hotMgr).Assembly.GetTypes().SelectMany(type => type.GetFields(hotMgr.bindingFlags | BindingFlags.DeclaredOnly))
            .Where(field => field.FieldType == typeof(Bridge) && field.IsStatic)
            .ToLookup(field => field.DeclaringType!, field => field.Name);

        Assert.All(slots, type => Assert.Empty(type.Except(NamesIn(type.Key))));
        Assert.Contains("_c__Hotfix_ctor", slots[typeof(Window_BagScript)]);
        Assert.All([typeof(hotMgr), typeof(PatchManifest), typeof(PlatformResLoad), typeof(UIWindow)], type => Assert.Empty(slots[type]));

        // Builds the slot names of a type: a single method Foo gives __Hotfix_Foo, two overloads
        // give __Hotfix_Foo_0 and __Hotfix_Foo_1. The index is taken before overloads of other
        // declaring types are dropped, so those still use up a number.
        static IEnumerable<string> NamesIn(Type type) =>
            from name in type.GetMembers(hotMgr.bindingFlags).OfType<MethodBase>().Select(method => method.Name).Distinct()
            let stem = name == ConstructorInfo.ConstructorName ? "_c__Hotfix_ctor" : $"__Hotfix_{name}"
            let overloads = hotMgr.FindMethodInfo(type, name)
            from overload in overloads.Index()
            where overload.Item.DeclaringType == type
            select overloads.Count == 1 ? stem : $"{stem}_{overload.Index}";
    }
}
