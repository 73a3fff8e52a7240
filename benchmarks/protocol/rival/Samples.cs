using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;

namespace Tessaroon.Rival;

/// <summary>Makes messages with made-up values through the standard library alone, so they owe nothing to our own codec.</summary>
public sealed class Samples(int seed)
{
    private static readonly string[] Texts = ["", "Ada", "Wardens of the Pass", "Grüße aus dem Tal", "守望者 🔥", new string('x', 150)];

    private readonly Random random = new(seed);

    public static IList<MessageDescriptor> Contracts => Msg.ProtocolReflection.Descriptor.MessageTypes;

    /// <summary>The chance that an optional member is set.</summary>
    public double OptionalShare { get; init; } = 1;

    /// <summary>Whether numbers take all their bits, and so are often negative; otherwise they are ids, counts and times.</summary>
    public bool ExtremeNumbers { get; init; } = true;

    public IMessage Make(MessageDescriptor contract)
    {
        var message = contract.Parser.ParseFrom(ByteString.Empty);
        foreach (var field in contract.Fields.InFieldNumberOrder())
        {
            if (field.IsRepeated)
            {
                var list = (IList)field.Accessor.GetValue(message);
                for (var count = random.Next(1, 4); count > 0; count--) list.Add(Value(field));
            }
            else if (field.IsRequired || random.NextDouble() < OptionalShare)
            {
                field.Accessor.SetValue(message, Value(field));
            }
        }

        return message;
    }

    private object Value(FieldDescriptor field) => field.FieldType switch
    {
        FieldType.Int32 => (int)Number(usualBits: 16),
        FieldType.UInt32 => (uint)Number(usualBits: 16),
        FieldType.Int64 => Number(usualBits: 44),
        FieldType.UInt64 => (ulong)Number(usualBits: 44),
        FieldType.Bool => random.Next(2) == 1,
        FieldType.Float => random.NextSingle() - 0.5f,
        FieldType.Double => random.NextDouble() - 0.5,
        FieldType.String => Texts[random.Next(Texts.Length)],
        FieldType.Bytes => ByteString.CopyFrom(0, 255, (byte)random.Next()),
        _ => Make(field.MessageType),
    };

    private long Number(int usualBits) => ExtremeNumbers
        ? random.NextInt64(long.MinValue, long.MaxValue) >> random.Next(64)
        : random.NextInt64(1L << random.Next(1, usualBits));
}
