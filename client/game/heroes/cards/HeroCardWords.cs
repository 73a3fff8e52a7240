using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Keeps the texts and pictures that cards ask for again and again, so that a scrolling list builds none.</summary>
internal sealed class HeroCardWords : Singleton<HeroCardWords>
{
    private readonly Dictionary<int, string> numbers = [];
    private readonly Dictionary<int, string> badgeNames = [];
    private readonly Dictionary<string, string> firstNames = [];

    public string Number(int number) => Kept(numbers, number, static value => value.ToString(CultureInfo.InvariantCulture));

    public string FirstName(string name) => Kept(firstNames, name, static whole => whole.Split(' ')[0]);

    public Sprite? Picture(string set, string name) => AssetManager.Instance.LoadSpriteItem(set, name);

    /// <summary>Shows the sign of an element, whose shape is clear without colour, to players who want such help.</summary>
    /// <param name="relation">Null for no sign.</param>
    public void ShowBadge(Image sign, int? relation)
    {
        var isWanted = PlayerModel.Instance.ColorBlindnessSetting && ApplicationModel.Instance.ColorBlindnessClose;
        sign.SceneObject.Active = isWanted && relation is not null;
        if (isWanted && relation is { } known)
            sign.Sprite = Picture("battleuimatch", Kept(badgeNames, known, static element => $"{element}_4_sm"));
    }

    private static string Kept<TKey>(Dictionary<TKey, string> store, TKey key, Func<TKey, string> make) where TKey : notnull =>
        store.TryGetValue(key, out var text) ? text : store[key] = make(key);
}
