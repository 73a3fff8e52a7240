using System.Collections;
using System.Globalization;
using System.Text.Json;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>Fills a contract from a JSON object; what does not fit is refused with its path. A null stands for absent.</summary>
internal static class ContractJsonReader
{
    public static msg_base Fill(msg_base contract, JsonElement json, string path)
    {
        if (json.ValueKind != JsonValueKind.Object) throw new MessageFormatException($"{path} must be an object.");

        foreach (var property in json.EnumerateObject())
        {
            var name = property.Name;
            if (name == MessageJson.UndeclaredKey)
            {
                KeepUndeclared(contract, (byte[])Read(typeof(byte[]), property.Value, $"{path}.{name}"));
                continue;
            }

            var member = Array.Find(ContractMember.Of(contract), member => member.Name == name)
                ?? throw new MessageFormatException($"{path} has no member \"{JsonEncodedText.Encode(name)}\".");
            if (property.Value.ValueKind != JsonValueKind.Null) member.Set(contract, Read(member.Type, property.Value, $"{path}.{name}"));
        }

        return contract;
    }

    /// <summary>JSON has no numbers for these, so they stand as texts.</summary>
    public static bool IsNamedNumber(string? text) => text is "NaN" or "Infinity" or "-Infinity";

    // Going through a reader proves that the bytes are whole fields, which everything that reads the store relies on.
    private static void KeepUndeclared(msg_base contract, byte[] fields)
    {
        MessageCodec.Read<MsgbaseReader>(fields);
        contract.GetExtensionObject(createIfMissing: true)!.Append(fields);
    }

    private static object Read(Type type, JsonElement json, string path)
    {
        if (type.IsAssignableTo(typeof(msg_base))) return Fill((msg_base)Activator.CreateInstance(type)!, json, path);

        if (type.IsGenericType) return ReadList(type, json, path);

        return ReadScalar(type, json) ?? throw new MessageFormatException($"{path} must be {(type.IsArray ? "hex" : type.Name)}.");
    }

    private static IList ReadList(Type type, JsonElement json, string path)
    {
        if (json.ValueKind != JsonValueKind.Array) throw new MessageFormatException($"{path} must be an array.");

        var list = (IList)Activator.CreateInstance(type)!;
        foreach (var element in json.EnumerateArray().Where(element => element.ValueKind != JsonValueKind.Null))
        {
            list.Add(Read(type.GenericTypeArguments[0], element, $"{path}[{list.Count}]"));
        }

        return list;
    }

    private static object? ReadScalar(Type type, JsonElement json) => (Type.GetTypeCode(type), json.ValueKind) switch
    {
        (TypeCode.Boolean, JsonValueKind.True or JsonValueKind.False) => json.GetBoolean(),
        (TypeCode.Int32, JsonValueKind.Number) when json.TryGetInt32(out var number) => number,
        (TypeCode.Int64, JsonValueKind.Number) when json.TryGetInt64(out var number) => number,
        (TypeCode.UInt32, JsonValueKind.Number) when json.TryGetUInt32(out var number) => number,
        (TypeCode.UInt64, JsonValueKind.Number) when json.TryGetUInt64(out var number) => number,
        (TypeCode.Single, JsonValueKind.Number) when json.TryGetSingle(out var number) && float.IsFinite(number) => number,
        (TypeCode.Double, JsonValueKind.Number) when json.TryGetDouble(out var number) && double.IsFinite(number) => number,
        (TypeCode.Single or TypeCode.Double, JsonValueKind.String) when IsNamedNumber(json.GetString()) =>
            Convert.ChangeType(json.GetString(), type, CultureInfo.InvariantCulture),
        (TypeCode.String, JsonValueKind.String) => json.GetString(),
        (TypeCode.Object, JsonValueKind.String) => Hex.Parse(json.GetString()!),
        _ => null,
    };
}
