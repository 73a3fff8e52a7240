using Tessaroon.Protocol;

namespace Utils;

/// <summary>The base of every message and record: its id, and the received fields that its class does not declare.</summary>
public abstract class msg_base
{
    private ExtensionStore? extensionObject;

    protected msg_base()
    {
    }

    public virtual ExtensionStore? GetExtensionObject(bool createIfMissing) =>
        createIfMissing ? extensionObject ??= new() : extensionObject;

    /// <summary>The id that travels in the frame's header; 0 for a record.</summary>
    public virtual int _msgid() => 0;

    /// <summary>The class name and the members that are present, without secrets: fit for a log.</summary>
    public override string ToString() => $"{GetType().Name} {MessageJson.WriteForLog(this)}";

    internal virtual void ReadFields(ref WireReader reader)
    {
        while (reader.NextField()) reader.KeepUndeclared(this);
    }

    internal virtual void WriteMembers(WireWriter writer)
    {
    }
}
