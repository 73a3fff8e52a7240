using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>One member of a contract, reached by reflection: for logs and tools, never on the way to or from the wire.</summary>
internal sealed class ContractMember(PropertyInfo property)
{
    private static readonly ConcurrentDictionary<Type, ContractMember[]> Known = new();

    private readonly PropertyInfo? specified = property.DeclaringType!.GetProperty(property.Name + "Specified");

    public string Name => property.Name;

    public Type Type => property.PropertyType;

    public bool IsSecret => Name is "token" or "loginStr" or "sessionId" or "oldSessionId" or "pushToken" or "email";

    /// <summary>The members in the order of their tags.</summary>
    public static ContractMember[] Of(msg_base contract) => Known.GetOrAdd(contract.GetType(), type =>
    [
        .. type.GetProperties()
            .Where(property => property.IsDefined(typeof(TagAttribute)))
            .OrderBy(property => property.GetCustomAttribute<TagAttribute>()!.Number)
            .Select(property => new ContractMember(property)),
    ]);

    /// <summary>The value, or null when the member would not be written.</summary>
    public object? PresentValue(msg_base contract) => property.GetValue(contract) switch
    {
        IList { Count: 0 } and not byte[] => null,
        var value => specified?.GetValue(contract) is false ? null : value,
    };

    public void Set(msg_base contract, object value) => property.SetValue(contract, value);
}
