namespace Tessaroon.Generator;

/// <summary>One member of a contract; its type is a scalar type of the schema or the name of another contract.</summary>
public sealed record Member(int Tag, string Name, string Type, Presence Presence)
{
    private static readonly Dictionary<string, (string CSharp, string Read)> Scalars = new()
    {
        ["int32"] = ("int", "ReadInt32"),
        ["int64"] = ("long", "ReadInt64"),
        ["uint32"] = ("uint", "ReadUInt32"),
        ["uint64"] = ("ulong", "ReadUInt64"),
        ["bool"] = ("bool", "ReadBool"),
        ["float"] = ("float", "ReadFloat"),
        ["double"] = ("double", "ReadDouble"),
        ["string"] = ("string", "ReadString"),
        ["bytes"] = ("byte[]", "ReadBytes"),
    };

    public bool IsRecord => !Scalars.ContainsKey(Type);

    public bool IsValueType => !IsRecord && Type is not ("string" or "bytes");

    /// <summary>Whether it has <c>xSpecified</c> and its kin; other absent members simply read as null.</summary>
    public bool HasPresenceFlag => Presence == Presence.Optional && (IsValueType || Type == "string");

    /// <summary>The type of one value in C#.</summary>
    public string CSharpType => IsRecord ? Type : Scalars[Type].CSharp;

    public string ReadMethod => Scalars[Type].Read;
}
