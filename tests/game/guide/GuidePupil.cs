namespace Tessaroon.Game.Tests;

/// <summary>Does what the running guide asks, and nothing else: taps through the hole, reads on, swaps, chooses a name.</summary>
internal static class GuidePupil
{
    private const int Fight = (int)eGuideType.Freedom, Swap = (int)eGuideType.BattleOperate, Talk = (int)eGuideType.Dialog;

    private static readonly string[] NextButtons = ["Window_GuideDialog/NextBtn", "GuideText2/NextBtn", "GuideText3/NextBtn"];

    private static GuideManager Guide => GuideManager.Instance;

    private static int Type => ConfGuideClient.Get(Guide.Id)?.type ?? -1;

    /// <summary>Whether the guide waits for the player.</summary>
    public static bool IsAsked => Guide.IsGuide && !Sight.IsShown(Sight.At("Window_GuideMask/TransparentCover").Single());

    /// <summary>The middle of the hole, or of the button that goes on.</summary>
    public static Vector2 Target => Hand.Middle(NextButton ?? Sight.At("Window_GuideMask/MaskTarget").Single());

    public static SceneObject? NextButton => NextButtons.SelectMany(Sight.At).FirstOrDefault(Sight.IsShown);

    /// <summary>All words of a dialog have been typed out.</summary>
    public static bool HasSpoken() =>
        Sight.At("Window_GuideDialog/DialogText").Where(Sight.IsShown).Select(each => each.Get<Text>()!)
            .All(words => words.VisibleCharacters >= words.Value.Length);

    /// <summary>Follows the guide until a step is reached that asks for something, or until no guide runs.</summary>
    /// <param name="before">Runs at each step, before its task is done.</param>
    /// <param name="taps">On each target, at once.</param>
    /// <returns>The steps at which there was something to do.</returns>
    public static List<int> Follow(this TestPlayer player, int until = int.MaxValue, Action? before = null, int taps = 1)
    {
        List<int> steps = [];
        while (true)
        {
            player.Until(() => IsAsked || !Guide.IsGuide || Guide.Id == until);
            if (!Guide.IsGuide || Guide.Id == until) return steps;
            steps.Add(Guide.Id);
            before?.Invoke();
            player.Obey(taps);
        }
    }

    public static void Obey(this TestPlayer player, int taps = 1)
    {
        if (player.IsOpen(WindowType.Window_SetName))
        {
            player.Type("InputField_Name", "Ada");
            player.Tap("GameButton_ConFirm");
        }
        else if (Type == Fight)
        {
            Settings.Set(FightSwitches.AutoKey, 1);
            player.Hurry(() => Type != Fight);
            Settings.Set(FightSwitches.AutoKey, 0);
        }
        else if (Type == Swap)
        {
            var from = Hand.Middle(Sight.At("Window_GuideMask/GuideHand").Single());
            player.Drag(from, (Target - from) * 2);
        }
        else
        {
            if (Type == Talk) player.Until(HasSpoken);
            player.Tap(Target, taps);
        }
    }
}
