/*
 * Checks how portraits travel from the local server through CommonUtil.GetPlayerIcon and
 * ImageDownloader into an Image. Ask makes a bare image and requests an address for it, and
 * IsDefault tells by the sprite's name whether the placeholder is still there. Downloads take
 * time, so each test waits with Player.Until before it judges the result.
 */
namespace Tessaroon.Game.Tests;

public sealed class FaceTests : GameTest
{
    private static readonly byte[] NoPicture = "<html>"u8.ToArray();

    [Fact]
    public void The_portrait_comes_from_the_server_and_after_a_restart_from_the_device()
    {
        Assert.EndsWith("/faces/200.png", PlayerModel.Instance.ImageId);
        var portrait = Player.Find("Top/Player/Ground/Face").Get<Image>()!;
        Player.Until(() => !IsDefault(portrait));

        Image[] images = [Ask(205), Ask(205)];
        Assert.All(images, image => Assert.True(IsDefault(image)));
        Player.Until(() => !images.Any(IsDefault));
        Player.RestartGame();

        Assert.False(IsDefault(Ask(205)));
        // Two images asked for this address and a third did after the restart, so a count of 1
        // shows both that requests are shared and that the file is kept.
        Assert.Equal(1, Player.Web.Count("205.png"));
    }

    [Fact]
    public void What_is_no_picture_leaves_the_default_one_and_is_asked_for_again()
    {
        Player.Web.Spoil("205.png", _ => new(200, NoPicture));
        // Only the first 200 bytes arrive, so the picture begins properly but breaks off.
        Player.Web.Spoil("206.png", answer => answer with { Body = answer.Body[..200] });
        Image[] images = [Ask(205), Ask(206), Ask(101), Ask("file:///etc/passwd"), Ask("")];
        Player.Until(() => !ImageDownloader.Instance.IsLoading);
        Assert.All(images, image => Assert.True(IsDefault(image)));

        Player.Web.Mend();
        var again = Ask(205);
        Player.Until(() => !IsDefault(again));
    }

    [Fact]
    public void A_row_that_is_used_for_another_player_does_not_get_the_first_ones_face()
    {
        var row = Ask(205);
        // The null address withdraws the request while the first face is still on its way; its
        // late arrival must not fill the row.
        CommonUtil.GetPlayerIcon(row, null);
        // Two more than may load at once, so some have to wait for their turn and must still get
        // their picture.
        var more = Enumerable.Range(206, ImageDownloader.MaxNumberLoading + 2).Select(Ask).ToList();

        Player.Until(() => !ImageDownloader.Instance.IsLoading);

        Assert.True(IsDefault(row));
        Assert.DoesNotContain(more, IsDefault);
    }

    private static bool IsDefault(Image image) => image.Sprite!.Name == ImageDownloader.DefaultAvatar;

    private static Image Ask(string address)
    {
        var image = new SceneObject("Head").Add<Image>();
        CommonUtil.GetPlayerIcon(image, address);
        return image;
    }

    private Image Ask(int head) => Ask($"http://{LocalServer.Host}:{Player.Web.Port}/faces/{head}.png");
}
