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

    /// <summary>The element's sign, whose shape is clear without colour.</summary>
    public Sprite? Badge(int relation) => Picture("battleuimatch", Kept(badgeNames, relation, static element => $"{element}_4_sm"));

    private static string Kept<TKey>(Dictionary<TKey, string> store, TKey key, Func<TKey, string> make) where TKey : notnull =>
        store.TryGetValue(key, out var text) ? text : store[key] = make(key);
}
