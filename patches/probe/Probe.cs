using System.Numerics;

namespace ProbePatch;

/// <summary>One nested class for each thing that a test wants to see a patch do.</summary>
public static class Probe
{
    public static void Note(string what) => Settings.Set("heard", $"{Settings.GetText("heard")} {what}".Trim());

    [ReplaceType("Tessaroon.Client.NumHelper")]
    [AutoInitAndRelease]
    public static class Numbers
    {
        public static Hotfix? __Hotfix_ToRome;

        public static void Init() => Note($"Numbers.Init:{NumHelper.ToRome(1)}");

        public static void Release() => Note($"Numbers.Release:{NumHelper.ToRome(1)}");

        [ReplaceFunction]
        public static string ToRome(int number) =>
            number < 0 ? throw new ArgumentOutOfRangeException(nameof(number)) : $"[{__Hotfix_ToRome!.Invoke(number)}]";

        [ReplaceFunction("__Hotfix_ToNumberString")]
        [Platform("Elsewhere")]
        public static string NotHere(long number) => "elsewhere";

        [ReplaceFunction(typeof(PlayerModel))]
        [Platform("Android")]
        public static bool TryParseQorb(string? text, out BigInteger balance) => (balance = 7) > 0;

        [ReplaceFunction(typeof(StopwatchHelper), "__Hotfix_StopwatchFunc_2")]
        public static object? ThirdOverload(object? owner, System.Reflection.MethodInfo? method, object?[]? values, out long time) =>
            time = 42;
    }

    [ReplaceType(typeof(NumHelper))]
    public static class Misfit
    {
        [ReplaceFunction]
        public static string ToNumberString(int number) => "narrow";
    }

    [AutoInitAndRelease]
    public static class Views
    {
        public const int ScreenId = 99;

        public static void Init()
        {
            MessageManger.RegersterList.Add(new Handler());
            NotificationManager.Instance.Add("probe", Hear);
            ScreenManager.Navigator.RegistWindow(
                ScreenId, typeof(UIScreen), "", PlainWindow.Template, isHot: true, hotClassName: "ProbePatch.Probe/Screen");
            new View().Show(null);
        }

        public static void Release() => NotificationManager.Instance.Remove("probe", Hear);

        private static void Hear(object? value) => Note($"event:{value}");
    }

    public sealed class Screen : UIScreen
    {
        protected override void OnOpen()
        {
            base.OnOpen();
            Note($"{this}");
        }
    }

    public sealed class View : UIView
    {
        public override void Show(Transform? parent) => Note("View.Show");
    }

    public sealed class Handler : MessageHandler
    {
        [Receives]
        public void OnSCGameError(msg.SCGameError message) => Note($"error:{message.errorCode}");
    }
}
