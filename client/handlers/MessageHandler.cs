using System.Reflection;

namespace Tessaroon.Client;

/// <summary>A handler whose marked methods are its registrations. Every class that derives from it is found by itself.</summary>
/// <example><c>[Receives] public void OnSCPing(SCPing message) => …</c></example>
public abstract class MessageHandler : IMessageHandler
{
    private const BindingFlags AnyMethod = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    private static readonly MethodInfo Binder = typeof(MessageHandler).GetMethod(nameof(Bind), AnyMethod)!;

    public IReadOnlyList<(int Id, Action<msg_base> Method)> Registrations => field ??=
    [
        .. from method in GetType().GetMethods(AnyMethod)
           where method.IsDefined(typeof(ReceivesAttribute))
           let message = method.GetParameters().Single().ParameterType
           select ((int, Action<msg_base>))Binder.MakeGenericMethod(message).Invoke(null, [method, method.IsStatic ? null : this])!,
    ];

    public void Register()
    {
        foreach (var (id, method) in Registrations) MsgHandler.Reg(id, method);
    }

    public void UnRigester()
    {
        foreach (var (id, method) in Registrations) MsgHandler.UnReg(id, method);
    }

    /// <summary>Passes on the result of an answer, and tells the player if it is a refusal.</summary>
    protected static bool Granted(bool result)
    {
        if (!result) TipManager.Instance.ShowErrorTip("refusal_not_now");
        return result;
    }

    /// <summary>Replaces all entries of a collection.</summary>
    protected static void Load<TKey, TRecord, TData>(
        DataDictionary<TKey, TData> model, List<TRecord> records, Converter<TRecord, TKey> keyOf, Converter<TRecord, TData> build)
        where TKey : notnull =>
        model.Load([.. records.ConvertAll(keyOf)], [.. records.ConvertAll(build)]);

    /// <summary>Adds, removes and replaces entries, in that order.</summary>
    protected static void Change<TKey, TRecord, TData>(
        DataDictionary<TKey, TData> model, List<TRecord> added, List<TKey> removed, List<TRecord> changed,
        Converter<TRecord, TKey> keyOf, Converter<TRecord, TData> build)
        where TKey : notnull
    {
        if (!model.IsInit) model.Load([], []);
        foreach (var record in added) model.Add(keyOf(record), build(record));
        foreach (var key in removed) model.Remove(key);
        foreach (var record in changed) model.UpdateData(keyOf(record), build(record));
    }

    private static (int, Action<msg_base>) Bind<T>(MethodInfo method, MessageHandler? target) where T : msg_base, new()
    {
        var handle = method.CreateDelegate<Action<T>>(target);
        return (new T()._msgid(), message => handle((T)message));
    }
}
