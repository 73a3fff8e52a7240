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

    private static (int, Action<msg_base>) Bind<T>(MethodInfo method, MessageHandler? target) where T : msg_base, new()
    {
        var handle = method.CreateDelegate<Action<T>>(target);
        return (new T()._msgid(), message => handle((T)message));
    }
}
