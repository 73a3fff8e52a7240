namespace Tessaroon.Client;

/// <summary>Marks a full-size base scene on which windows open.</summary>
public interface IScreen;
