namespace Tessaroon.Client;

/// <summary>How far the start-up has come. Each value is also the percentage on the start window's bar.</summary>
public enum InitializeState : byte
{
    None = 60,
    SDKInitSucceed = 65,
    StartUpdateRes = 70,
    StartUpdateExcelData = 80,
    UpdateComplete = 95,
    GetNoticeComplete = 98,
    SDKLoginSucceed = 99,
    LobbyLoginSucceed = 100,
}
