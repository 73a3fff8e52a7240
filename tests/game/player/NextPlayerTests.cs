/*
 * Reads the models by reflection three times: for a fresh account, for the same account after
 * "grow me" and a new login, and for a second account. A field that differs between the first two
 * readings depends on the player, so it must not show the grown value in the third. Models are
 * found by a type name ending in "Model", so a new one is covered without a change here.
 */
using System.Collections;
using System.Reflection;

namespace Tessaroon.Game.Tests;

/// <summary>Finds the model that keeps a player's state and is no <see cref="ISessionState"/>, or forgets a field there.</summary>
public sealed class NextPlayerTests : GameTest
{
    private const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    [Fact]
    public void A_new_player_finds_nothing_of_a_grown_one_in_any_model()
    {
        Player.SwitchAccount("ann");
        var fresh = ReadModels();
        Player.Command("grow me");
        Player.LogInAgain();
        var grown = ReadModels();

        Player.SwitchAccount("bob");

        // A field that is missing from the fresh reading falls back to its grown value and so
        // counts as unchanged. A counter that went from 1 to 40 is kept, and must then not be 40
        // for bob.
        var changed = grown.Where(field => !Equals(field.Value, fresh.GetValueOrDefault(field.Key, field.Value))).ToList();
        var now = ReadModels();
        Assert.NotEmpty(changed);
        Assert.Empty(changed.Where(field => Equals(field.Value, now.GetValueOrDefault(field.Key))).Select(field => $"{field}"));
    }

    /// <summary>Every number and flag, and the size of every collection, by model and field.</summary>
    private static Dictionary<string, object> ReadModels() => (
        from model in Singletons.FindAll<object>()
        where model.GetType().Name.EndsWith("Model", StringComparison.Ordinal)
        from type in Lineage(model.GetType())
        from field in type.GetFields(OwnFields)
        let value = Measure(field.GetValue(model))
        where value is not null
        select KeyValuePair.Create($"{model.GetType().Name} {type.Name}.{field.Name}", value)).ToDictionary();

    /// <summary>
    /// Reflection does not return the private fields of a base class, so each class of the chain is
    /// asked for its own. The class name in the key keeps equally named fields apart, as
    /// ToDictionary throws on duplicates.
    /// </summary>
    private static IEnumerable<Type> Lineage(Type? type) => type is null ? [] : Lineage(type.BaseType).Append(type);

    private static object? Measure(object? value) => value switch
    {
        int or long or bool or Enum => value,
        IEnumerable many and not string => many.Cast<object>().Count(),
        _ => null,
    };
}
