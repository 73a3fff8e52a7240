namespace Tessaroon.Art;

/// <summary>Icons and landmarks under the names by which the rows of missions and tarot ask for them.</summary>
internal static class MissionPictures
{
    [PictureSet("tarot")]
    public static Drawing[] TarotSigns =>
        [Icons.Crown.Drawing, Icons.Star.Drawing, Icons.Gift.Drawing, Icons.Key.Drawing with { Name = "Ui_Tarot_frame_016" }];

    [PictureSet("missionicon")]
    public static IEnumerable<Drawing> Drawings()
    {
        Icon[] icons =
        [
            Icons.Battle, Icons.Food, Icons.Hammer, Icons.Hero, Icons.Rise, Icons.HotIron, Icons.Flag, Icons.Scroll, Icons.Energy,
            Icons.Sun, Icons.Potion, Icons.City, Icons.Map, Icons.Crown, Icons.Sword, Icons.Star, Icons.Gift,
        ];
        var landmarks = MapPlaces.All.Select(place => CityPiece.Drawing(place.Draw, name: place.Name));
        return icons.Select(icon => icon.Drawing).Concat(landmarks);
    }
}
