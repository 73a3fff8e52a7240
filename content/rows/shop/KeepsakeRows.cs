/*
 * Writes what a watched film gives and the decorations that have to be earned.
 */
namespace Tessaroon.Rows;

/// <summary>What films bring, and the decorations of the head picture that come with VIP and season pass.</summary>
internal sealed class KeepsakeRows : RowSet
{
    /// <summary>
    /// Earned sets these decorations apart from those in AvatarRows, whose ownType is 1.
    /// </summary>
    private const int Background = 1, Pin = 3, Earned = 2;

    protected override void Write()
    {
        Add(new ConfNewDropTemplate { sn = ShopIds.FilmDrop, Gem = 2 }.With(RewardTypes.Item, ItemIds.ExpressTicket));
        Add(new ConfNewDropTemplate { sn = ShopIds.FilmChestDrop }.With(RewardTypes.Item, ItemIds.DoubleDay));
        Decoration(ShopIds.VipBackground, Background, "GroundVip", ("Golden Background", "Goldener Hintergrund"));
        Decoration(ShopIds.SeasonBackground, Background, "GroundToast", ("Jam Background", "Süßer Hintergrund"));
        Decoration(ShopIds.SeasonPin, Pin, "PinToast", ("Toast Pin", "Toast-Anstecker"));
    }

    /// <summary>
    /// The text key has the same form as in AvatarRows, so a number used there can't be used again
    /// here.
    /// </summary>
    private void Decoration(int sn, int type, string picture, Words name) =>
        Add(new ConfHeadPhoto { sn = sn, type = type, name = Text($"headphoto_{sn}_name", name), image = picture, ownType = Earned });
}
