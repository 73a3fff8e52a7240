using System.Globalization;
using msg;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>Makes empty contracts from an id or a name.</summary>
public static partial class MessageFactory
{
    /// <summary>The message or record of that class name, or the message of that decimal id; null when there is none.</summary>
    public static msg_base? New(string nameOrId)
    {
        if (int.TryParse(nameOrId, NumberStyles.None, CultureInfo.InvariantCulture, out var id)) return NewAnswer(id) ?? NewRequest(id);

        var type = nameOrId.All(char.IsAsciiLetterOrDigit) ? typeof(MsgDef).Assembly.GetType($"{nameof(msg)}.{nameOrId}") : null;
        return type?.BaseType == typeof(msg_base) ? (msg_base?)Activator.CreateInstance(type) : null;
    }
}
