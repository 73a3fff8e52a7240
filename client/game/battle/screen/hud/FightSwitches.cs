namespace Tessaroon.Client;

/// <summary>The buttons Auto and x2. Each is green while it is on, and the device keeps both for the next fight.</summary>
public sealed class FightSwitches
{
    public const string AutoKey = "BattleAuto", FastKey = "BattleFast";

    [Child("Auto")] private readonly GameButton auto = null!;
    [Child("Speed")] private readonly GameButton speed = null!;

    public FightSwitches(SceneObject root)
    {
        root.Bind(this);
        Connect(auto, AutoKey);
        Connect(speed, FastKey);
    }

    public bool IsAuto => IsOn(AutoKey);

    public bool IsFast => IsOn(FastKey);

    private static bool IsOn(string key) => Settings.GetInt(key) == 1;

    private static void Connect(GameButton button, string key)
    {
        // Both colours are decoded now, so that the first tap changes the button at once.
        foreach (var name in (string[])["Green", "GreenPressed", "Blue", "BluePressed"]) FightKit.Theme(name)?.Prepare();
        Show();
        button.Clicked += () =>
        {
            Settings.Set(key, IsOn(key) ? 0 : 1);
            Show();

            // The second half of a double tap would switch it back.
            Pointer.EndRun();
        };

        void Show() => ButtonColour.Set(button, IsOn(key) ? "Green" : "Blue");
    }
}
