using System.Buffers;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using Utils;

namespace Tessaroon.Protocol;

/// <summary>A contract as one line of JSON: the present members by their names, bytes as hex, undeclared fields under "?".</summary>
public static class MessageJson
{
    internal const string UndeclaredKey = "?";

    private static readonly JsonWriterOptions Readable = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Everything, secrets too, so that <see cref="Read"/> gives the same body again. For a log use <c>ToString</c>.</summary>
    public static string Write(msg_base contract) => Write(contract, hideSecrets: false);

    /// <summary>A new contract of the given class name or id, filled from a JSON object.</summary>
    /// <exception cref="MessageFormatException">There is no such contract, or the text does not fit it.</exception>
    public static msg_base Read(string nameOrId, string json)
    {
        var contract = MessageFactory.New(nameOrId) ?? throw new MessageFormatException($"There is no contract \"{nameOrId}\".");
        try
        {
            using var document = JsonDocument.Parse(json);
            return ContractJsonReader.Fill(contract, document.RootElement, contract.GetType().Name);
        }
        catch (JsonException error)
        {
            throw new MessageFormatException($"The text stops being JSON at byte {error.BytePositionInLine}.");
        }
        catch (Exception error) when (error is InvalidOperationException or ArgumentException)
        {
            throw new MessageFormatException("The text holds half of a surrogate pair.");
        }
    }

    internal static string WriteForLog(msg_base contract) => Write(contract, hideSecrets: true);

    private static string Write(msg_base contract, bool hideSecrets)
    {
        var output = new ArrayBufferWriter<byte>();
        using (var json = new Utf8JsonWriter(output, Readable))
        {
            new ContractJsonWriter(json, hideSecrets).Write(contract);
        }

        return Encoding.UTF8.GetString(output.WrittenSpan);
    }
}
