/*
 * Names the kinds of failure that HttpItem and HttpRequestManager store; Success comes first and
 * so is zero, the value of an ErrorStatus not yet set.
 */
namespace Tessaroon.Client;

/// <summary>Why a web request failed.</summary>
public enum WebErrorStatus
{
    Success,
    NameResolutionFailure,
    ConnectFailure,
    ReceiveFailure,
    SendFailure,
    PipelineFailure,
    RequestCanceled,
    ProtocolError,
    ConnectionClosed,
    TrustFailure,
    SecureChannelFailure,
    ServerProtocolViolation,
    KeepAliveFailure,
    Pending,
    Timeout,
    ProxyNameResolutionFailure,
    UnknownError,
    MessageLengthLimitExceeded,
    CacheEntryNotFound,
    RequestProhibitedByCachePolicy,
    RequestProhibitedByProxy,
}
