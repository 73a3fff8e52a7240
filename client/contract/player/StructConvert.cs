/*
 * Serialises a value by walking its type recursively: Write and Read take the same branches in the
 * same order, for simple types, enumerations, arrays and then structures or classes. The bytes
 * hold neither names nor types, so the reader must ask for the type that was written, with the
 * same null flag setting. Any change to a branch, to the table of forms or to the public fields of
 * a converted type changes the layout. Both directions run inside OrNull, which turns exceptions
 * into a log entry and null.
 */
using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Turns a value into bytes and back, public field by public field. A failure is logged and gives null.</summary>
public static class StructConvert
{
    /// <summary>Each structure or class is preceded by a byte that says whether it is there.</summary>
    public const bool defaultIsReadWriteNullClassFlag = true;

    // An object that contains itself, or bytes made to look like one, must fail rather than overflow the stack.
    private const int DeepestNesting = 64;

    /// <summary>
    /// Types found here are written without a null flag and without looking at their fields. The
    /// two halves of a form must handle the same number of bytes, or all that follows is read from
    /// the wrong place.
    /// </summary>
    private static readonly Dictionary<Type, Form> Forms = new[]
    {
        Form.Of<bool>((to, value) => to.Write(value), from => from.ReadBoolean()),
        Form.Of<byte>((to, value) => to.Write(value), from => from.ReadByte()),
        Form.Of<sbyte>((to, value) => to.Write(value), from => from.ReadSByte()),
        Form.Of<char>((to, value) => to.Write(value), from => from.ReadChar()),
        Form.Of<short>((to, value) => to.Write(value), from => from.ReadInt16()),
        Form.Of<ushort>((to, value) => to.Write(value), from => from.ReadUInt16()),
        Form.Of<int>((to, value) => to.Write(value), from => from.ReadInt32()),
        Form.Of<uint>((to, value) => to.Write(value), from => from.ReadUInt32()),
        Form.Of<long>((to, value) => to.Write(value), from => from.ReadInt64()),
        Form.Of<ulong>((to, value) => to.Write(value), from => from.ReadUInt64()),
        Form.Of<float>((to, value) => to.Write(value), from => from.ReadSingle()),
        Form.Of<double>((to, value) => to.Write(value), from => from.ReadDouble()),
        Form.Of<string>((to, value) => to.Write(value), from => from.ReadString()),
        Form.Of<decimal>(
            (to, value) => Array.ForEach(decimal.GetBits(value), to.Write),
            from => new([from.ReadInt32(), from.ReadInt32(), from.ReadInt32(), from.ReadInt32()])),
    }.ToDictionary(form => form.Type);

    /// <summary>
    /// A null object is treated as an object without fields: with flags it becomes the single flag
    /// false, without flags it fails and the result is null.
    /// </summary>
    public static byte[]? ToBytes(object? obj, bool isWriteNullClassFlag = defaultIsReadWriteNullClassFlag) => OrNull(() =>
    {
        var writer = new ByteBuffer_Writer();
        Write(writer, obj?.GetType() ?? typeof(object), obj, isWriteNullClassFlag, 0);
        return writer.ToBytesAndClose();
    });

    public static object? ToStruct(Type type, byte[] bytes, bool isReadNullClassFlag = defaultIsReadWriteNullClassFlag) =>
        OrNull(() => Read(new(bytes), type, isReadNullClassFlag, 0));

    /// <summary>
    /// Failure and a value written as null both come out as default, which for a structure is its
    /// zeroed value and cannot be told from real data.
    /// </summary>
    public static T? ToStruct<T>(byte[] bytes, bool isReadNullClassFlag = defaultIsReadWriteNullClassFlag) =>
        ToStruct(typeof(T), bytes, isReadNullClassFlag) is T value ? value : default;

    /// <summary>
    /// Value types are sealed, so the second half admits structures; enumerations are excluded, and
    /// interfaces and abstract value bases fail both halves unless they are classes.
    /// </summary>
    public static bool IsStruct(Type type) => type.IsClass || (type.IsSealed && !type.IsEnum);

    public static object? CreateInstance(Type type) => Activator.CreateInstance(type);

    private static void Write(ByteBuffer_Writer writer, Type type, object? value, bool flagged, int depth)
    {
        if (Forms.TryGetValue(type, out var form))
        {
            form.Write(writer, value);
        }
        else if (type.IsEnum)
        {
            // Enumerations take four bytes whatever their underlying type; a value beyond the
            // range of int throws.
            writer.Write(Convert.ToInt32(value));
        }
        else if (type.IsArray)
        {
            // A null array is written as length 0 and therefore comes back as an empty array, not
            // as null.
            var elements = (Array?)value ?? Array.Empty<object>();
            writer.Write(elements.Length);
            foreach (var element in elements) Write(writer, type.GetElementType()!, element, flagged, depth + 1);
        }
        else
        {
            // Runs before the flag is written, so an unsupported type fails even where its value
            // is null.
            var fields = FieldsOf(type, depth);
            // Without flags there is no way to record a missing value, so null has to throw.
            if (flagged) writer.Write(value is not null);
            else ArgumentNullException.ThrowIfNull(value);
            if (value is null) return;
            foreach (var field in fields) Write(writer, field.FieldType, field.GetValue(value), flagged, depth + 1);
        }
    }

    private static object? Read(ByteBuffer_Reader reader, Type type, bool flagged, int depth)
    {
        if (Forms.TryGetValue(type, out var form)) return form.Read(reader);
        if (type.IsEnum) return Enum.ToObject(type, reader.ReadInt32());
        if (type.IsArray)
        {
            var length = reader.ReadInt32();
            // Checked before the array is allocated: a claimed length of 1000000 with 20 bytes
            // left fails here instead of reserving the memory.
            ArgumentOutOfRangeException.ThrowIfGreaterThan(length, reader.Remaining);
            var elements = Array.CreateInstanceFromArrayType(type, length);
            for (var i = 0; i < length; i++) elements.SetValue(Read(reader, type.GetElementType()!, flagged, depth + 1), i);
            return elements;
        }

        var fields = FieldsOf(type, depth);
        if (flagged && !reader.ReadBoolean()) return null;
        // A class needs a public constructor without parameters. The result stays boxed as object,
        // so SetValue fills the structure itself and not a copy.
        var made = CreateInstance(type);
        foreach (var field in fields) field.SetValue(made, Read(reader, field.FieldType, flagged, depth + 1));
        return made;
    }

    private static IEnumerable<FieldInfo> FieldsOf(Type type, int depth)
    {
        if (!IsStruct(type)) throw new NotSupportedException($"不支持转换的类型:{type.Name}");
        ArgumentOutOfRangeException.ThrowIfGreaterThan(depth, DeepestNesting);
        // Reflection promises no order of fields, and the bytes rely on one, so they are sorted by
        // token. Constants are left out because they cannot be set.
        return type.GetFields().Where(field => !field.IsLiteral).OrderBy(field => field.MetadataToken);
    }

    private static T? OrNull<T>(Func<T?> convert) where T : class
    {
        try
        {
            return convert();
        }
        catch (Exception exception)
        {
            EngineLog.Error(exception.Message);
            return null;
        }
    }

    private sealed record Form(Type Type, Action<ByteBuffer_Writer, object?> Write, Func<ByteBuffer_Reader, object?> Read)
    {
        /// <summary>
        /// Hides T behind object so that forms of different types fit into one table. Unboxing
        /// demands exactly T, which holds because the form is looked up by the value's type.
        /// </summary>
        public static Form Of<T>(Action<ByteBuffer_Writer, T?> write, Func<ByteBuffer_Reader, T> read) =>
            new(typeof(T), (writer, value) => write(writer, (T?)value), reader => read(reader));
    }
}
