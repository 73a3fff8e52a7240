namespace Tessaroon.Client.Tests;

public class WindowIconTests : WindowTest
{
    private static bool IsCached => ObjectDictionary.IconCache.ContainsKey("token");

    [Fact]
    public void Icons_of_a_new_window_do_not_stay_with_the_one_below()
    {
        Open(Low);
        AskForIconIn(Middle, "init");
        Open(Middle);
        Assert.True(IsCached);

        WindowManager.HideWindow(Middle);
        Assert.False(IsCached);
    }

    [Fact]
    public void Icons_of_a_covered_window_do_not_go_with_the_one_above()
    {
        Open(Low, Middle);
        AskForIconIn(Low, "data=new");
        WindowManager.ShowWindow(Low, "new");

        WindowManager.HideWindow(Middle);
        Assert.True(IsCached);
        WindowManager.HideWindow(Low);
        Assert.False(IsCached);
    }

    private static void AskForIconIn(int id, string hook) => Window(id).During = now =>
    {
        if (now == hook) AssetManager.Instance.LoadSpriteItem(IconType.Token, "Coin");
    };
}
