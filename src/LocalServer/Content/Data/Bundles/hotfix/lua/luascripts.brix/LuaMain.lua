-- The game calls these tables by name. Every script beside this file comes along in the same download.

LuaMain = {}

function LuaMain.Release() end

function LuaMain.LuaCallHandler(msg, param) end

function LuaMain.MvcNotificationHandler(name, body, type) end

function LuaMain.ApplicationQuit() end

function LuaMain.LuaCreateInstance(id, path)
    return setmetatable({}, { __index = require(path) })
end

DServerConnection = {}

function DServerConnection.OnResponseSuccessed(text) end

function DServerConnection.OnResponseFailed() end

ModuleContextManager = {}

function ModuleContextManager.HideModule() end

function ModuleContextManager.ShowView() end

function ModuleContextManager.ReturnFromModule(previous) end

function ModuleContextManager.PopupModule() end
