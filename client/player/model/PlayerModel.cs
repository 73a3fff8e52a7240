using System.Reflection;

namespace Tessaroon.Client;

/// <summary>The client's copy of the player who is logged in. The server decides; this keeps what it said.</summary>
public sealed partial class PlayerModel : Singleton<PlayerModel>, ISessionState
{
    private readonly Listeners<Action> onFoodChange = new();
    private readonly Listeners<Action> onGoldChange = new();
    private readonly Listeners<Action> onTokenChange = new();
    private readonly Listeners<Action> onLevelUp = new();
    private readonly Listeners<Action> onExpChange = new();
    private readonly Listeners<Action> onDefendTeamIdChange = new();

    /// <summary>After any change of a resource, an energy or the token. A method of an <see cref="IOwner"/> ends with it.</summary>
    public event Action OnTokenChange { add => onTokenChange.Add(value); remove => onTokenChange.Remove(value); }

    public event Action OnLevelup { add => onLevelUp.Add(value); remove => onLevelUp.Remove(value); }
    public event Action OnFoodChange { add => onFoodChange.Add(value); remove => onFoodChange.Remove(value); }
    public event Action OnGoldChange { add => onGoldChange.Add(value); remove => onGoldChange.Remove(value); }
    public event Action OnExpChange { add => onExpChange.Add(value); remove => onExpChange.Remove(value); }
    public event Action OnDefendTeamIdChange { add => onDefendTeamIdChange.Add(value); remove => onDefendTeamIdChange.Remove(value); }

    /// <summary>Goes by the properties, so that one added later cannot be forgotten and reach the next player.</summary>
    public void OnSessionEnded()
    {
        var nobody = new PlayerModel();
        foreach (var property in typeof(PlayerModel).GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            if (property.CanWrite && !property.IsDefined(typeof(KeptAttribute))) property.SetValue(this, property.GetValue(nobody));
    }

    private static void Raise(Listeners<Action> listeners) =>
        listeners.Raise(0, static (listener, _) => listener(), static (exception, _, _) => EventHelper.DoException(exception));

    /// <summary>Outlives the session: a setting of this device, or what the platform handed over and the next connection needs.</summary>
    [AttributeUsage(AttributeTargets.Property)]
    private sealed class KeptAttribute : Attribute;
}
