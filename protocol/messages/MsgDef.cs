using System.Reflection;

namespace msg;

/// <summary>The id of every message, named like its class.</summary>
public static partial class MsgDef
{
    /// <summary>All constants, as id and name.</summary>
    public static IReadOnlyDictionary<int, string> Names { get; } = typeof(MsgDef)
        .GetFields(BindingFlags.Public | BindingFlags.Static)
        .ToDictionary(constant => (int)constant.GetRawConstantValue()!, constant => constant.Name);
}
