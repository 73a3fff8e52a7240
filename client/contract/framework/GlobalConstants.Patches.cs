namespace Tessaroon.Client;

// The game neither sets nor reads these two, and nothing depends on them.
public static partial class GlobalConstants
{
    public static SceneObject? UICamera => Stage.Find(UICameraName);
    public static bool DevEvn { get => Values.Get(false); set => Values.Set(value); }
    public static bool IS_RELOGIN_SERVER { get => Values.Get(false); set => Values.Set(value); }
}
