using hpx;

namespace SamplePatch;

/// <summary>Opens the bag as the game does, and the first time tells the player of the patch.</summary>
[ReplaceType(typeof(Window_BagScript))]
public static class BagPatch
{
    private static bool hasTold;

    /// <summary>Set by the game, because it is named like the slot.</summary>
    public static Hotfix? __Hotfix_OnOpen;

    [ReplaceFunction]
    public static void OnOpen(Window_BagScript bag)
    {
        __Hotfix_OnOpen!.Invoke(bag);
        if (hasTold) return;
        hasTold = true;
        WindowManager.ShowWindow(NewsWindow.WindowId, new NewsWindow.News("Fresh patch", "This window came with an update."));
    }
}
