using System.Collections;
using System.Globalization;
using System.Text.Json;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>Writes the members of a contract that are present as a JSON object.</summary>
internal sealed class ContractJsonWriter(Utf8JsonWriter json, bool hideSecrets)
{
    public void Write(msg_base contract)
    {
        json.WriteStartObject();
        foreach (var member in ContractMember.Of(contract))
        {
            if (member.PresentValue(contract) is { } value)
            {
                json.WritePropertyName(member.Name);
                WriteValue(hideSecrets && member.IsSecret ? "***" : value);
            }
        }

        if (contract.GetExtensionObject(createIfMissing: false) is { Bytes: [_, ..] undeclared })
        {
            // Nobody knows which of these fields are secrets: a login read without its class consists of nothing else.
            json.WriteString(MessageJson.UndeclaredKey, hideSecrets ? $"{undeclared.Length} bytes" : Convert.ToHexString(undeclared));
        }

        json.WriteEndObject();
    }

    private void WriteValue(object value)
    {
        switch (value)
        {
            case msg_base record:
                Write(record);
                break;
            case string text:
                json.WriteStringValue(text);
                break;
            case byte[] bytes:
                json.WriteStringValue(Convert.ToHexString(bytes));
                break;
            case bool flag:
                json.WriteBooleanValue(flag);
                break;
            case IList list:
                WriteList(list);
                break;
            default:
                WriteNumber(Convert.ToString(value, CultureInfo.InvariantCulture)!);
                break;
        }
    }

    private void WriteList(IList list)
    {
        json.WriteStartArray();
        foreach (var element in list.OfType<object>()) WriteValue(element);

        json.WriteEndArray();
    }

    private void WriteNumber(string number)
    {
        if (ContractJsonReader.IsNamedNumber(number)) json.WriteStringValue(number);
        else json.WriteRawValue(number);
    }
}
